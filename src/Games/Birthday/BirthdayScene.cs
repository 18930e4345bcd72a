namespace Pao.Games.Birthday;

/// <summary>Silke has her birthday, and has forgotten it again. Everybody else came to dress up, eat, dance and be photographed.</summary>
public sealed class BirthdayScene : GameScene
{
    const float MusicVolume = 0.9f, LanternsApart = 1.7f;

    const int InFront = 50, Curtain = 60;

    /// <summary>In the order of their lanterns.</summary>
    readonly PartySet[] sets = [new DressUpSet(), new FeastSet(), new DanceSet(), new PhotoSet()];

    protected override string Drawing => "birthday.svg";

    protected override void SetUp(SceneBuilder scene, Artwork room, GameKit kit)
    {
        kit.isToy = true;
        GameObject scenery = scene.Add("scenery");
        var party = scene.Add(new GameController
        {
            spot = room.Piece("spot"),
            navigationUI = room.Piece("navigation"),
            curtains = HangCurtain(room),
            music = scene.Add("beat").Add(new AudioSource
            {
                Clip = scene.Sound("beat"),
                Loop = true,
                PlayOnAwake = true,
                Volume = MusicVolume,
            }),
            allCharacters = Guests.Invite(scene),
        });
        party.spot.Parent = party.allCharacters[0].GameObject.Parent;
        party.spot.SiblingIndex = 0;
        foreach (PartySet plan in sets) party.sets.Add(plan.Build(scene, scenery, party, isFirst: plan == sets[0]));
        HangLanterns(room, party);
        for (int i = 1; i <= 3; i++) AddBalloon(scene, room, i);

        var welcome = scene.Add(new Forgetfulness
        {
            party = party,
            kit = kit,
            questions = [scene.Sound("silke-whose"), scene.Sound("silke-anybody"), scene.Sound("silke-cake")],
            answers = [scene.Sound("nuli-you"), scene.Sound("eldur-you")],
            song = [scene.Sound("nuli-song"), scene.Sound("eldur-song")],
            surprise = scene.Sound("silke-me"),
        });
        kit.OnSeen.Add(welcome, w => w.Ask());
    }

    static void HangLanterns(Artwork room, GameController party)
    {
        GameObject[] lanterns = [.. room.Piece("navigation").Children];
        foreach (GameObject lantern in lanterns) lantern.IsActive = false;
        foreach ((int i, Set set) in party.sets.Index())
        {
            GameObject lantern = room.Piece($"nav-{set.Name}");
            lantern.IsActive = true;
            lantern.LocalPosition = lantern.LocalPosition with { X = (i - (party.sets.Count - 1) / 2f) * LanternsApart };
            room.Prop(lantern.Name, null, new Animation("swing").Sound(0, "lantern").Swing("", 10));
            set.navigationButton = lantern;
            if (set.isOffScreenSet) lantern.OnTap(party, (p, s) => p.ChangeSetWithCurtains(s), set);
            else lantern.OnTap(party, (p, s) => p.ChangeSet(s), set);
        }
        room.Piece("navigation").PutAt(InFront);
    }

    static void AddBalloon(SceneBuilder scene, Artwork room, int number) =>
        room.Piece($"balloon-{number}").PutAt(InFront).AddOnTap(new FestiveBalloon
        {
            popAudio = scene.Sound("pop"),
            deflateAudio = scene.Sound("deflate"),
            bounceAudio = scene.Sound("bounce"),
        }, b => b.Tap()).Learn(room.Piece($"skin-{number}"), room.Piece($"rag-{number}").Need<SpriteRenderer>().Sprite);

    /// <summary>The curtain hangs before the camera, wherever that looks.</summary>
    Animator HangCurtain(Artwork room)
    {
        GameObject curtains = room.Piece("curtains");
        curtains.PutAt(Curtain);
        PhotoCapture.LeaveOut(curtains);
        curtains.Parent = View.GameObject;
        curtains.IsActive = true;
        return curtains.Add<Animator>(a =>
        {
            a.State("open", new Animation("open").Scale("curtain-left", Axis.X, (0, 0)).Scale("curtain-right", Axis.X, (0, 0)));
            a.State("transition", new Animation("transition")
                .Scale("curtain-left", Axis.X, (0, 0), (0.7f, 1, Ease.InOutSine), (1.2f, 1), (2, 0, Ease.InOutSine))
                .Scale("curtain-right", Axis.X, (0, 0), (0.7f, 1, Ease.InOutSine), (1.2f, 1), (2, 0, Ease.InOutSine))).To("open");
            a.FromAnyTo("transition").When("Transition");
        });
    }
}
