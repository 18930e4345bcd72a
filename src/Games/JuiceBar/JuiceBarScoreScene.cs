namespace Pao.Games.JuiceBar;

/// <summary>After work, all who were thirsty sit around one very large glass.</summary>
public sealed class JuiceBarScoreScene : BeachScene
{
    const int Levels = 4;

    const float Size = 0.84f;

    /// <summary>In the empty part of the sky: below, the buttons would cover the glass or somebody's face.</summary>
    static readonly Vector2 buttonsAt = new(4.9f, 3);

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
        level.Add(new SpriteMask { Sprite = sheet.Piece("level-shape").Need<SpriteRenderer>().Sprite });

        // The guests have dug themselves in: the heaps lie before them.
        sheet.Piece("heaps").Need<SpriteRenderer>().SortingOrder = 1;

        Character silke = scene.Friend("silke", 400, 560);
        silke.Piece("shadow").IsActive = false;
        var counter = scene.Add(new ScoreCounter
        {
            host = silke,
            juiceMask = level,
            maskStart = empty,
            maskEnd = full,
            scoreTextMesh = AddNumber(scene, null, Screen.FromDrawing(960, 250), 190),
            countingSound = scene.Sound("count"),
            fanfareSound = scene.Sound("burps"),
            blooperSound = scene.Sound("blooper"),
            wellDoneVO = scene.Sound("juice-done"),
            noScoreVO = scene.Sound("juice-none"),
        });
        var chorus = scene.Add(new Chorus
        {
            kit = kit,
            counter = counter,
            singers = Seat(scene),
            isLast = GameFlow.Level == Levels - 1,
        });
        counter.OnFanfare.Add(chorus, c => c.Sing());
        counter.OnDone.Add(chorus, c => c.End());
        kit.hand.Shows(chorus.NextMove);

        kit.buttonsAt = buttonsAt;
        SceneReference bar = new(new JuiceBarGameScene().Path);
        kit.again.OnTap(scene.Add(new NextGame { scene = bar, level = GameFlow.Level }), n => n.Begin());
        kit.next.OnTap(scene.Add(new NextGame { scene = bar, level = GameFlow.Level + 1 }), n => n.Begin());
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
