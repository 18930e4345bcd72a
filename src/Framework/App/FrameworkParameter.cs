namespace Mox.Kaprio.App;

/// <summary>The framework's own parameters of a state.</summary>
public sealed class FrameworkParameter : ParameterBase
{
    internal const string Prefix = "#MOX#";

    FrameworkParameter(string name, Type validationType) : base(name, validationType) { }

    /// <summary>Who opened the next activity; the hub returns there.</summary>
    public static readonly FrameworkParameter CALLING_OBJECT = Own("callingObject", typeof(Component));

    /// <summary>The class of the animated loading screen that covers the change.</summary>
    public static readonly FrameworkParameter DYNAMIC_TRANSITION_TYPE = Own("dynamicTransitionType", typeof(Type));

    public static readonly FrameworkParameter DONT_DISPLAY_LOADING_SCREEN = Own("noLoadingScreen", typeof(bool));
    public static readonly FrameworkParameter IS_BACK_ACTION = Own("isBackAction", typeof(bool));
    public static readonly FrameworkParameter IS_RELOAD_ACTION = Own("isReloadAction", typeof(bool));
    public static readonly FrameworkParameter IS_SINGLE_TOUCH_STATE = Own("isSingleTouchState", typeof(bool));

    /// <summary>Marks the hub and carries its sequences.</summary>
    public static readonly FrameworkParameter CSM_CONFIG = Own("CSMConf", typeof(Asset));

    /// <summary>Scenes that stay loaded until the state is left by a back step.</summary>
    public static readonly FrameworkParameter PERSISTENT_SCENES_ALS = Own("PersistentScenesALs", typeof(string[]));

    public static readonly FrameworkParameter IS_FRAMEWORK_STATE = Own("isFrameworkState", typeof(bool));
    public static readonly FrameworkParameter IS_EMULATED = Own("isEmulated", typeof(bool));

    /// <summary>Whether the state goes on the back stack. Absent means it does.</summary>
    public static readonly FrameworkParameter STORE_STATE = Own("storeState", typeof(bool));

    public static readonly FrameworkParameter STATE_IDENTIFIER = Own("StateIdentifier", typeof(string));
    public static readonly FrameworkParameter ON_COMPLETE = Own("OnLoadingComplete", typeof(Delegate));
    public static readonly FrameworkParameter EXTRA_BUNDLES = Own("ExtraBundles", typeof(string[]));

    /// <summary>The state's scenes, the main one first.</summary>
    public static readonly FrameworkParameter SCENES_ASSET_LOCATIONS = Own("scenesALs", typeof(string[]));

    /// <summary>Replaces the state's name in its page view.</summary>
    public static readonly FrameworkParameter ADOBE_PAGE_TRACK_POSTFIX = new("adbPost", typeof(string));

    public static readonly FrameworkParameter PAPYRUS_OBJECT_NAME = Own("papyrusObjectName", typeof(string));

    static FrameworkParameter Own(string name, Type validationType) => new(Prefix + name, validationType);
}
