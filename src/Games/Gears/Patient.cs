namespace Pao.Games.Gears;

/// <summary>Rassel, who gets one piece back for each machine and dances when he is whole.</summary>
public sealed class Patient : Component
{
    /// <summary>In the order in which they turn up.</summary>
    static readonly string[][] pieces =
        [["arm-near"], ["hat", "hat-back"], ["arm-far"], ["tail"], ["ear-near"], ["handle"], ["ear-far"], ["leg-near"]];

    public required GameKit kit;
    public required Character rassel;

    /// <summary>How many he has back.</summary>
    public int found;

    public void Begin() => kit.acorns.Begin(pieces.Length, found);

    public void FindPiece()
    {
        foreach (string piece in pieces[found])
        {
            rassel.Piece(piece).IsActive = true;
            rassel.Piece(piece).ScaleFrom(0, 0.9f, Ease.OutElastic);
        }
        found++;
        kit.acorns.Add();
        kit.Praise(rassel.Position + new Vector3(0, 2, 0));
        rassel.Show(Feeling.Joy, 3, aloud: true);
    }

    /// <summary>To the next machine, or to the dance for which all wheels play.</summary>
    public void GoOn()
    {
        if (found < pieces.Length)
        {
            GameFlow.GoTo<GearsScene>(found + 1);
            return;
        }
        rassel.Show(Feeling.Joy);
        rassel.Dance();
        kit.Finish(kit.again);
    }

    public void StartOver() => GameFlow.GoTo<GearsScene>(1);

    protected override void Start()
    {
        foreach (string piece in pieces.Skip(found).SelectMany(piece => piece)) rassel.Piece(piece).IsActive = false;
    }
}
