using System.Runtime.InteropServices;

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
    readonly Dictionary<EPermission, bool> isValid = [];

    static Permissions() => Pao.Engine.Log.Info("Runtime platform is " + RuntimeInformation.OSDescription);

    public static event PermissionRequestHandledEvent? OnPermissionDecided;

    public override bool DebugThisClass => false;

    public override string Namespace => "Permission";

    /// <summary>Whether this machine has a camera, a microphone, a place for pictures. It is asked anew: not for every frame.</summary>
    public bool IsPermissionValidForDevice(EPermission permission) => isValid[permission] = Platform.Device.Has(OfDevice(permission));

    /// <summary>May be asked in every frame.</summary>
    public bool HasPermission(EPermission permission)
    {
        if (!(isValid.TryGetValue(permission, out bool valid) ? valid : IsPermissionValidForDevice(permission))) return false;
        bool has = Platform.Device.IsAllowed(OfDevice(permission));
        if (has) decided.Add(permission);
        return has;
    }

    /// <summary>
    /// True when there is nothing left to ask: it was granted, the user has answered in this run, or there is nothing to allow.
    /// </summary>
    public bool IsPermissionDecided(EPermission permission) =>
        !IsPermissionValidForDevice(permission) || HasPermission(permission) || decided.Contains(permission);

    public void RequestPermission(EPermission permission)
    {
        if (OnPermissionDecided is null) Pao.Engine.Log.Error("Listen OnPermissionHandled before calling request permission.", this);
        else if (!IsPermissionValidForDevice(permission))
        {
            Pao.Engine.Log.Warning($"IsPermissionValidForDevice({permission}) false", this);
            OnPermissionDecided(permission, false);
        }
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
