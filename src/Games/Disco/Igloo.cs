namespace Pao.Games.Disco;

/// <summary>
/// The more they dance, the warmer it gets: the roof melts block by block, and the snowman at the turntables with it. Under the open sky
/// the neighbours join in.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class Igloo : Component
{
    /// <summary>Hits until the sky is open, and how far the snowman has sunk by then.</summary>
    const int Warm = 22;
    const float Depth = 2.2f;

    /// <summary>At these hits the snowman notices something.</summary>
    static readonly int[] complaints = [6, 13, 19];

    public required GameKit kit;
    public required DiscJockey jockey;
    public required List<GameObject> roof;
    public required List<Character> neighbours;
    public required GameObject puddle;
    public required ParticleSystem drops;
    public required Clip drip, freeze;

    int melted;

    public bool IsOpen => melted == roof.Count;

    public void Melt(int hits)
    {
        float share = MathF.Min(1, (float)hits / Warm);
        int wanted = (int)(roof.Count * share);
        for (; melted < wanted; melted++)
        {
            GameObject block = roof[melted];
            block.ScaleTo(0, 0.5f, Ease.InBack);
            drops.Position = block.Position;
            drops.Emit(3);
        }
        if (hits <= Warm) Need<AudioSource>().PlayOneShot(drip);
        jockey.Sink(Depth * share);
        puddle.ScaleTo(share, 0.6f, Ease.OutSine);
        int complaint = Array.IndexOf(complaints, hits);
        if (complaint >= 0) jockey.Complain(complaint);
        if (hits == Warm) OpenSky();
    }

    /// <summary>The roof grows again, from the walls up.</summary>
    public void Freeze()
    {
        if (kit.IsOver) kit.Choose();
        if (melted > 0) Need<AudioSource>().PlayOneShot(freeze);
        for (int i = melted - 1; i >= 0; i--) roof[i].ScaleTo(1, 0.5f, Ease.OutBack).Delay(0.04f * (melted - 1 - i));
        melted = 0;
        jockey.Sink(0);
        puddle.ScaleTo(0, 0.6f, Ease.OutSine);
        foreach (Character neighbour in neighbours) neighbour.GameObject.IsActive = false;
    }

    protected override void Start() => puddle.LocalScale = Vector3.Zero;

    void OpenSky()
    {
        foreach (Character neighbour in neighbours)
        {
            neighbour.GameObject.IsActive = true;
            neighbour.MoveFrom(Axis.Y, neighbour.Position.Y - 5, 0.9f, Ease.OutBack);
            neighbour.Show(Feeling.Joy);
        }
        kit.Celebrate();
    }
}
