namespace Pao.Games.ChristmasRace;

/// <summary>
/// Steers as a child does: sees only what is nearest, points next to it, lets go in between, and now and then steers into whatever looks
/// nice.
/// </summary>
static class ChildAtTheWheel
{
    const float SeesFrom = 5, SeesTo = 45, Slip = 70, FingerHeight = 330;

    public static void Play(PlayingChild child, Game game, GameObject startButton)
    {
        if (!game.ReadyToStart && startButton.IsActive)
        {
            child.Finger.Tap(startButton);
            child.Wait(1);
            return;
        }
        float place = Camera.Main!.WorldToScreen(new Vector3(WantedPlace(game), 0, 0)).X + Chance.Float(-Slip, Slip);
        child.Finger.Press(new Vector2(Math.Clamp(place, 250, Screen.Width - 20), FingerHeight));
        child.Wait(Chance.Float(0.2f, 0.7f));
        child.Finger.Release();
    }

    static float WantedPlace(Game game)
    {
        float own = game.Player.Position.X;
        Item? next = game._itemSpawner.Items.Where(item => item.Position.Z is > SeesFrom and < SeesTo).MinBy(item => item.Position.Z);
        if (next is Collectible || next is not null && Chance.OneIn(8)) return next.Position.X;
        bool isInTheWay = next is Obstacle && MathF.Abs(next.Position.X - own) < 2.5f;
        return !isInTheWay ? own : next!.Position.X > 0 ? next.Position.X - 4 : next.Position.X + 4;
    }
}
