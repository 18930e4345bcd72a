namespace Pao.Games.UpsideDown;

/// <summary>All neighbours keep Christmas in one room, each on their own side of it. A touch lets everybody change places.</summary>
public sealed class JouluRunnerOutroScene : GameScene
{
    /// <summary>Where feet stand, from the middle of the picture, and how far they are from the middle of a guest.</summary>
    const float Floor = 4.25f, Half = 1.35f;

    const float Weight = 2.2f;

    protected override string Drawing => "feast.svg";

    protected override void SetUp(SceneBuilder scene, Artwork feast, GameKit kit)
    {
        scene.Add("music").Add(new AudioSource
        {
            Clip = scene.Sound("party"),
            Loop = true,
            PlayOnAwake = true,
            Volume = 0.6f,
        });
        foreach (int side in (int[])[-1, 1])
        {
            scene.Add("ground").Add(new BoxCollider2D { Size = new Vector2(40, 4), Offset = new Vector2(0, side * (Floor + 2.2f)) });
            scene.Add("wall").Add(new BoxCollider2D { Size = new Vector2(4, 40), Offset = new Vector2(side * 11.4f, 0) });
        }
        feast.Piece("star").Add(new Sway { Degrees = 6, Stretch = 0.05f, Seconds = 3 });

        Guest host = AddGuest("eldur", -5.8f, isBelow: true, "flip-up"), neighbour = AddGuest("pytt", -5.3f, isBelow: false, "flip-down");
        GameObject[] loose = [.. feast.Piece("loose").Children];
        foreach (GameObject thing in loose)
        {
            thing.Add(new CircleCollider2D { Radius = 0.48f, Material = new PhysicsMaterial2D { Bounce = 0.45f, Friction = 0.5f } });
            thing.Add(new Rigidbody2D { GravityScale = Weight, IsSmooth = true });
        }
        Character silke = scene.Character("silke");
        (silke.LocalPosition, silke.GameObject.LocalScale) = (new Vector3(-3.5f, -1.1f, 0), new Vector3(0.8f));
        silke.Piece("shadow").IsActive = false;

        var party = scene.Add(new Party
        {
            kit = kit,
            silke = silke,
            what = scene.Sound("flip-what"),
            guests = [host, neighbour, AddGuest("nuli", 5.2f, isBelow: true), AddGuest("tirra", 7.65f, isBelow: false)],
            loose = [.. loose.Select(thing => thing.Need<Rigidbody2D>())],
            up = scene.Sound("up"),
            down = scene.Sound("down"),
            bump = scene.Sound("bump"),
        });
        JouluRunnerScene.InFrontOfAll(scene).OnPress(party, p => p.TurnOver());
        kit.OnSeen.Add(party, p => p.Begin());
        kit.again.OnTap(party, p => p.RunAgain());
        kit.hand.Shows(party.NextMove);

        Guest AddGuest(string name, float x, bool isBelow, string? greeting = null)
        {
            GameObject middle = scene.Add("guest");
            Character self = scene.Character(name, middle);
            self.LocalPosition = new Vector3(0, -Half, 0);
            self.Face(right: x < 0 == isBelow);
            middle.LocalPosition = new Vector3(x, isBelow ? Half - Floor : Floor - Half, 0);
            middle.LocalAngle = isBelow ? 0 : 180;
            return middle.Add(new Guest { self = self, isBelow = isBelow, greeting = greeting is null ? null : scene.Sound(greeting) });
        }
    }
}
