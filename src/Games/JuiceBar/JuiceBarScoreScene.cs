namespace Pao.Games.JuiceBar;

/// <summary>After work, all who were thirsty sit around one very large glass.</summary>
public sealed class JuiceBarScoreScene : BeachScene
{
    const int Levels = 4;

    const float Size = 0.84f;

    /// <summary>Where the guests sit in the drawing.</summary>
    static readonly Vector2[] places = [new(160, 1000), new(375, 950), new(585, 1010), new(1335, 1010), new(1545, 950), new(1760, 1000)];

    protected override void Furnish(SceneBuilder scene, GameKit kit)
    {
        Artwork sheet = scene.Draw("toast.svg");
        SpriteRenderer juice = sheet.Piece("juice").Need<SpriteRenderer>();
        juice.Mask = MaskMode.VisibleInside;
        GameObject full = scene.Add("full"), empty = scene.Add("empty"), level = scene.Add("level", sheet.GameObject);
        full.Position = juice.Position;
        empty.Position = juice.Position - new Vector3(0, juice.Area.Height, 0);
        // Behind the juice, or it would come too late.
        level.SiblingIndex = 0;
        level.Add<SpriteMask>(mask => mask.Sprite = sheet.Piece("level-shape").Need<SpriteRenderer>().Sprite);

        // The guests have dug themselves in: the heaps lie before them.
        sheet.Piece("heaps").Need<SpriteRenderer>().SortingOrder = 1;

        Character silke = scene.Friend("silke", 400, 560);
        silke.Piece("shadow").IsActive = false;
        var counter = scene.Add<ScoreCounter>(c =>
        {
            (c.juiceMask, c.maskStart, c.maskEnd) = (level, empty, full);
            c.scoreTextMesh = AddNumber(scene, null, Screen.FromDrawing(960, 250), 190);
            (c.countingSound, c.fanfareSound, c.blooperSound) = (scene.Sound("count"), scene.Sound("burps"), scene.Sound("blooper"));
            (c.wellDoneVO, c.noScoreVO) = (scene.Sound("juice-done"), scene.Sound("juice-none"));
        });
        var chorus = scene.Add<Chorus>(c =>
        {
            c.kit = kit;
            c.counter = counter;
            c.singers = Seat(scene);
            c.isLast = GameFlow.Level == Levels - 1;
        });
        counter.OnFanfare.Add(chorus, c => c.Sing());
        counter.OnDone.Add(chorus, c => c.End());
        kit.hand.Shows(chorus.NextMove);

        SceneReference bar = new(new JuiceBarGameScene().Path);
        kit.again.OnTap(scene.Add<NextGame>(n => (n.scene, n.level) = (bar, GameFlow.Level)), n => n.Begin());
        kit.next.OnTap(scene.Add<NextGame>(n => (n.scene, n.level) = (bar, GameFlow.Level + 1)), n => n.Begin());
    }

    static Guest[] Seat(SceneBuilder scene) =>
    [
        .. Guests.Invite(scene).Zip(places, (guest, place) =>
        {
            guest.SetParent(null);
            guest.LocalPosition = Screen.FromDrawing(place.X, place.Y);
            guest.LocalScale = new Vector3(Size);
            return guest.Need<Guest>();
        }),
    ];
}
