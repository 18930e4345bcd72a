namespace Pao.Games.Disco;

/// <summary>Shows which button to tap.</summary>
public sealed class DiscoHints : Component
{
    public required GameKit kit;
    public required DiscoBtnColorController pads;

    protected override void Start() => kit.hand.Shows(FindMove);

    Hint? FindMove()
    {
        if (pads.btnAgain.Need<TouchArea>().Enabled && pads.btnAgain.LocalPosition == pads.localPos) return new Hint(pads.btnAgain);
        return pads.selectedButton is { } lit && pads.btnState[lit] && !pads.clicked ? new Hint(lit) { IsAnswer = !pads.startGame } : null;
    }
}
