package vn.zu.my;

import android.content.ActivityNotFoundException;
import android.content.Intent;
import android.net.Uri;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.annotation.CapacitorPlugin;

/** Opens links to other apps, also those on pages of the web, and tells the app when the phone has none for one. */
@CapacitorPlugin(name = "OtherApps")
public class OtherApps extends Plugin {

    @Override
    public Boolean shouldOverrideLoad(Uri link) {
        if (link.getScheme() == null || link.getScheme().matches("https?|data|blob|about")) return null;
        try {
            getActivity().startActivity(new Intent(Intent.ACTION_VIEW, link));
        } catch (ActivityNotFoundException error) {
            notifyListeners("missing", new JSObject());
        }
        return true;
    }
}
