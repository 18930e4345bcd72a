namespace Pao.Games.Disco;

/// <summary>Shows which button to tap.</summary>
public sealed class DiscoHints : Component
{
    public GameKit kit = null!;
    public DiscoBtnColorController pads = null!;

    protected override void Start() => kit.hand.Shows(FindMove);

    Hint? FindMove()
    {
        if (pads.btnAgain.Need<TouchArea>().Enabled && pads.btnAgain.LocalPosition == pads.localPos) return new Hint(pads.btnAgain);
        return pads.selectedButton is { } lit && pads.btnState[lit] && !pads.clicked ? new Hint(lit) : null;
    }
}
