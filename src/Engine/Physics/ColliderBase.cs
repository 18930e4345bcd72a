namespace Pao.Engine;

/// <summary>What colliders of the picture's plane and of space have in common.</summary>
public abstract class ColliderBase : Component, ITouchable
{
    [Copied] bool isTrigger;
    bool isShifted;

    /// <summary>A trigger lets everything through and reports it.</summary>
    public bool IsTrigger { get => isTrigger; set => Set(ref isTrigger, value); }

    /// <summary>Off: going off is not reported as leaving, so a place still owns what hangs in it switched off.</summary>
    public bool ReportsSwitchingOff { get; set; } = true;

    /// <summary>So much farther away it lies for a finger than it is: what is drawn there is touched first.</summary>
    public float Behind { get; set; }

    internal bool IsOn => (Life & LifeStage.Enabled) != 0;

    /// <summary>True while the solver knows it.</summary>
    internal abstract bool IsInSpace { get; }

    /// <summary>The object of the body that it belongs to, or belonged to last, if that is another one.</summary>
    internal abstract GameObject? BodyObject { get; }

    /// <summary>True when its settings have changed since its shapes were made.</summary>
    private protected bool IsOutdated { get; set; }

    public abstract bool IsHit(Camera camera, Vector2 screen);

    public abstract RectF? ScreenArea(Camera camera);

    /// <summary>As far in front as what can be seen of its object.</summary>
    public SortKey SortKey(Camera camera) => GameObject.GetInParents<Renderer>()?.SortKey(camera)
        ?? new SortKey(SortingLayers.IndexOf("Default"), 0, camera.DistanceTo(Position) + Behind, GameObject.HierarchyIndex);

    protected override void OnEnable()
    {
        GameObject.Shifted += Note;
        Note();
    }

    protected override void OnDisable()
    {
        GameObject.Shifted -= Note;
        Note();
    }

    /// <summary>Has it looked at before the next physics step or query.</summary>
    internal void Note()
    {
        if (isShifted || (Life & LifeStage.Woken) == 0) return;
        isShifted = true;
        Announce();
    }

    /// <summary>Brings its shapes in line with its object, its body and its settings.</summary>
    internal void TakeShape()
    {
        isShifted = false;
        UpdateShape();
    }

    private protected abstract void Announce();

    private protected abstract void UpdateShape();

    private protected void Set<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        setting = value;
        IsOutdated = true;
        Note();
    }
}
