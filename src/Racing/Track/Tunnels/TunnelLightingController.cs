namespace Pao.Racing;

/// <summary>
/// The light over a race: that of the day, and darker in tunnels. A little of it goes along with the vehicle, much more if its driver
/// wears a lamp. It ends with its screen.
/// </summary>
public sealed class TunnelLightingController : Component
{
    const float OwnLight = 7, LampLight = 15;

    public Color tunnelSceneLight = new(0x75, 0x60, 0x9A), tunnelSceneLightWithLamp = new(0xDC, 0xCB, 0xE0);

    /// <summary>Of a fade that runs by itself, how much of it happens in a second.</summary>
    public float fadeSpeed = 4;

    /// <summary>Soft and white.</summary>
    public required Sprite glow;

    SpriteRenderer? lamp;
    GameObject? vehicle;
    float depth;
    bool isEntering, isExiting;

    public Darkness? Dark { get; private set; }

    /// <summary>The light outside of tunnels.</summary>
    public Color originalSceneLight
    {
        get;
        set
        {
            field = value;
            SetTunnelLightPercent(depth);
        }
    } = Color.White;

    public bool PlayerHasLight => vehicle != null && vehicle.GetAllInChildren<PlayerLampBehaviour>().Exists(lamp => !lamp.isDisabled);

    /// <param name="percent">0 outside, 1 quite inside.</param>
    public void SetTunnelLightPercent(float percent)
    {
        depth = Math.Clamp(percent, 0, 1);
        Dark?.Air = Color.Lerp(originalSceneLight, PlayerHasLight ? tunnelSceneLightWithLamp : tunnelSceneLight, depth);
    }

    /// <summary>One is gone: it gets darker at once, if it was the last.</summary>
    public void DisablePlayerLamp()
    {
        Log.Info("TUNNEL: Player has lost a light source.");
        SetTunnelLightPercent(depth);
    }

    /// <summary>It gets dark by itself, wherever the vehicle is.</summary>
    public void EnterTunnel()
    {
        if (isEntering) return;
        Log.Info("TUNNEL: Enter!");
        (isEntering, isExiting) = (true, false);
        FadeTo(tunnelSceneLight);
    }

    public void ExitTunnel()
    {
        if (isExiting) return;
        Log.Info("TUNNEL: Exit!");
        (isEntering, isExiting) = (false, true);
        FadeTo(originalSceneLight);
    }

    void FadeTo(Color target)
    {
        StopAllRoutines();
        if (Dark != null) StartRoutine(Fade(Dark, Dark.Air, target));
    }

    IEnumerator<Wait> Fade(Darkness air, Color start, Color target)
    {
        for (float share = 0; air.Air != target; share += fadeSpeed * Time.Delta)
        {
            air.Air = Color.Lerp(start, target, Math.Min(share, 1));
            yield return Wait.Frame;
        }
    }

    protected override void Start()
    {
        Dark = World.Scenes.Find<Darkness>();
        vehicle = Get<GameController>()?.currentPlayerVehicle;
        lamp = Dark?.Light(GameObject, glow, OwnLight, Color.White).Get<SpriteRenderer>();
        SetTunnelLightPercent(0);
    }

    protected override void LateUpdate()
    {
        if (lamp == null || vehicle == null) return;
        lamp.Position = vehicle.Position + new Vector3(0.5f, 0.4f, 0);
        float size = (PlayerHasLight ? LampLight : OwnLight) / glow.Size.X;
        lamp.LocalScale = new Vector3(size);
        // The darker it is, the more of it is seen.
        Color air = Dark!.Air;
        lamp.Color = Color.White with { A = (byte)Math.Min(255, 2 * (255 - (air.R + air.G + air.B) / 3)) };
    }

    protected override void OnDestroy() => Dark?.Air = Color.White;
}
