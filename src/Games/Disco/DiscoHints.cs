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
        // Held, the hand presses it once: a second tap would end the dance.
        return pads.selectedButton is { } lit && pads.btnState[lit] && !pads.clicked
            ? new Hint(lit) { IsAnswer = !pads.startGame, Rest = 0.1f } : null;
    }
}
