namespace Pao.Goos.Meadow;

/// <summary>Sits on somebody's hat and flies along with them. A tap shoos it on to the next one.</summary>
public sealed class Butterfly : Component
{
    const float Flight = 1.2f, Above = 0.75f;

    static readonly Animation flap = new Animation("flap").Scale("", Axis.X,
        (0, 1), (0.16f, 0.35f, Ease.InOutSine), (0.32f, 1, Ease.InOutSine), (1.1f, 0.8f, Ease.InOutSine), (1.6f, 1)).Loop();

    public required GameObject[] hats;
    public required Clip flutter;

    /// <summary>It goes where the hat goes, but doesn't sway with it.</summary>
    public required FollowScript perch;

    public static void Build(SceneBuilder scene, GameObject picture, GameObject[] hats)
    {
        var perch = scene.Add(new FollowScript { target = hats[0] });
        picture.SetParent(perch.GameObject);
        picture.LocalPosition = new Vector3(0, Above, 0);
        picture.Need<SpriteRenderer>().SortingOrder = 1;
        picture.Add<AnimationPlayer>().Add(flap);
        picture.AddOnTap(new Butterfly { hats = hats, perch = perch, flutter = scene.Sound("flutter") }, b => b.FlyOn());
    }

    void FlyOn()
    {
        Sound.Play(flutter);
        Vector3 before = Position;
        perch.target = hats[(Array.IndexOf(hats, perch.target) + 1) % hats.Length];
        perch.Position = perch.target.Position;
        Position = before;
        this.MoveTo(new Vector3(0, Above, 0), Flight, Ease.InOutSine, Space.Local);
    }
}
