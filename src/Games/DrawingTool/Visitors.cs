/*
 * Invite places the friends out of sight below and gives the group an Animator that waits for the
 * "Animate" trigger. One run of the look animation lifts them in turn, calls Cheer on the way and
 * lowers them, after which it waits for the next trigger.
 */
namespace Pao.Games.DrawingTool;

/// <summary>Friends who come to see a new picture. They rise from below, cheer, and duck again, so that all of it can be seen.</summary>
public sealed class Visitors : Component
{
    const float Below = -9.5f;

    static readonly (string Name, float X, float Y)[] friends = [("pytt", -5.2f, -5.6f), ("silke", -1.6f, -6.4f), ("eldur", 2.4f, -6.6f)];

    /// <summary>
    /// Must stay below friends, as static fields are filled in the order written.
    /// </summary>
    static readonly Animation look = friends.Aggregate(new Animation("look").At(0.9f, nameof(Cheer)), (all, friend) =>
    {
        // Those further left rise sooner: pytt starts at 0.05 s, eldur at 0.525 s. Heights count
        // from Below, so pytt climbs 3.9.
        float start = 0.25f * (friend.X + 6) / 4, y = friend.Y - Below;
        return all.Move(friend.Name, Axis.Y, (0, 0), (start, 0), (start + 0.5f, y, Ease.OutBack), (start + 3.6f, y),
            (start + 4.1f, 0, Ease.InBack));
    });

    public required GameKit kit;

    public static GameObject Invite(SceneBuilder scene, GameKit kit)
    {
        GameObject group = scene.Add("visitors");
        group.LocalPosition = new Vector3(0, 0, -2);
        foreach ((string name, float x, _) in friends) scene.Character(name, group).LocalPosition = new Vector3(x, Below, 0);
        group.Add<Animator>(animator =>
        {
            animator.State("waiting").To("looking").When("Animate");
            animator.State("looking", look).To("waiting").AtEnd();
        });
        group.Add(new Visitors { kit = kit });
        return group;
    }

    public void Cheer()
    {
        kit.Celebrate();
        foreach (Character friend in GameObject.GetAllInChildren<Character>()) friend.Show(Feeling.Joy, 3, aloud: true);
    }
}
