namespace Mox.Kaprio.Permissions;

public enum EPermission { GalleryWrite = 0, Camera = 1, Microphone = 2 }

public delegate void PermissionRequestHandledEvent(EPermission permission, bool given);

/// <summary>
/// Asks the user before the app takes pictures, records or saves to the gallery. Listen to <see cref="OnPermissionDecided"/>, then
/// request; the answer comes once, perhaps within the call.
/// </summary>
public sealed class Permissions : AppWideKompo<Permissions>
{
    readonly HashSet<EPermission> decided = [];

    public static event PermissionRequestHandledEvent? OnPermissionDecided;

    public override bool DebugThisClass => false;

    public override string Namespace => "Permission";

    public bool HasPermission(EPermission permission)
    {
        bool has = Platform.Device.IsAllowed(OfDevice(permission));
        if (has) decided.Add(permission);
        return has;
    }

    /// <summary>True when there is nothing left to ask: it was granted, or the user has answered in this run.</summary>
    public bool IsPermissionDecided(EPermission permission) => HasPermission(permission) || decided.Contains(permission);

    public void RequestPermission(EPermission permission)
    {
        if (OnPermissionDecided is null) Pao.Engine.Log.Error("Listen OnPermissionHandled before calling request permission.", this);
        else if (IsPermissionDecided(permission))
        {
            Pao.Engine.Log.Info("Trying to ask for permission that has already been given.", this);
            OnPermissionDecided(permission, HasPermission(permission));
        }
        else
        {
            Log($"RequestPermission({permission})");
            Platform.Device.Ask(OfDevice(permission), given =>
            {
                decided.Add(permission);
                OnPermissionDecided.DynamicInvokeWithCatch(permission, given);
            });
        }
    }

    static Permission OfDevice(EPermission permission) => permission switch
    {
        EPermission.GalleryWrite => Permission.SavePictures,
        EPermission.Camera => Permission.Camera,
        EPermission.Microphone => Permission.Microphone,
        _ => throw new NotImplementedForEnumException(permission),
    };
}
