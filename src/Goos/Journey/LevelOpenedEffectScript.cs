namespace Pao.Goos.Journey;

/// <summary>At a world's end the picture of the next one flies in, and lands on the button that leads there.</summary>
public sealed class LevelOpenedEffectScript : Component
{
    const float Delay = 2.5f, FlightTime = 0.8f, LookTime = 1.4f, SizeOnButton = 0.34f;

    static readonly Vector3 above = new(0, 9, 0), middle = new(0, 1.4f, 0), onButton = new(0, 1.3f, 0);

    static readonly string folder = AppFiles.PathOf("Goos", "Journey");

    public string nextLevel = "";
    public required GameObject effectTarget;
    public required Artwork picture;
    public required Clip fanfare;

    /// <summary>Only the first time: later everybody knows that world.</summary>
    public void CheckLevel()
    {
        if (DataStorage.IsLevelUnlocked(nextLevel)) return;
        DataStorage.UnlockLevel(nextLevel);
        GameObject.IsActive = true;
        StartRoutine(Announce());
    }

    internal static LevelOpenedEffectScript? Build(SceneBuilder scene, GameKit kit, string level)
    {
        if (!LevelConfigScript.IsLastLevelInMap(level) || LevelConfigScript.NextLevelName(level) is not { } next) return null;
        GameObject card = scene.Add("next world", kit.GameObject);
        Artwork page = scene.Draw(GooWorld.Of(next)!.Page, card, isSeenLater: true);
        page.LocalScale = new Vector3(WorldCards.Small);
        GameObject frame = scene.Draw(Path.Combine(folder, "world-card.svg"), card).Piece("frame");
        foreach (GameObject piece in frame.Parent!.Children) piece.IsActive = piece == frame;
        frame.LocalPosition = -WorldCards.PictureOnCard;
        card.IsActive = false;
        return card.Add(new LevelOpenedEffectScript
        {
            nextLevel = next,
            effectTarget = kit.next,
            picture = page,
            fanfare = Clip.Load(Path.Combine(folder, "sounds", "wake.ogg")),
        });
    }

    IEnumerator<Wait> Announce()
    {
        var button = effectTarget.Need<TouchEvents>();
        button.Enabled = false; // nobody goes on before it was seen
        LocalPosition = above;
        yield return Wait.For(picture.GetReady());
        yield return Wait.Seconds(Delay);
        Sound.Play(fanfare);
        yield return Wait.For(this.MoveTo(middle, FlightTime, Ease.OutBack, Space.Local));
        this.PunchRotation(8, LookTime);
        yield return Wait.Seconds(LookTime);
        GameObject.SetParent(effectTarget);
        this.MoveTo(onButton, FlightTime, Ease.InOutSine, Space.Local);
        yield return Wait.For(this.ScaleTo(SizeOnButton, FlightTime, Ease.InOutSine));
        effectTarget.Add<SqueezeEffect>();
        button.Enabled = true;
    }
}
