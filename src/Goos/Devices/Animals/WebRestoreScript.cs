namespace Pao.Goos;

/// <summary>What is left of a torn net. Any spider that comes by mends it, and chases off bouncy if he hangs about.</summary>
public sealed class WebRestoreScript : Component
{
    /// <summary>Between two nets anywhere.</summary>
    const float Rest = 2;

    const float Near = 2.5f;

    static double lastRestore = double.MinValue;

    public required WebScript targetWeb;
    public required ParticleSystem effectPsys;

    readonly List<Collider2D> inTheWay = [];
    GameObject? bg;
    bool bouncyWasAway;

    public void CreateWeb()
    {
        lastRestore = Time.Now;
        targetWeb.GameObject.Send(Messages.PlayCreationSound);
        effectPsys.Emit(8);
        GameObject.IsActive = false;
    }

    protected override void OnTriggerStay2D(Collider2D other)
    {
        // The clock may have begun anew since.
        if (other.GameObject.Tag != "Spider" || Time.Now >= lastRestore && Time.Now < lastRestore + Rest) return;
        bg ??= World.Scenes.Find(GooKind.Bouncy);
        if (bg != null && Vector3.Distance(bg.Position, Position) < Near) ChaseOff(bg);
        else
        {
            bouncyWasAway = true;
            targetWeb.solid.OverlapAll(inTheWay, GooLayers.Goos);
            if (inTheWay.Count == 0) CreateWeb(); // nobody gets caught in it
        }
    }

    void ChaseOff(GameObject bouncy)
    {
        if (!bouncyWasAway) return;
        bouncyWasAway = false;
        bouncy.Send(Messages.Stun, (Position - bouncy.Position).ToVector2());
    }
}
