using Pao.Play;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class LeftInTheMiddleTests : IDisposable
{
    /// <summary>
    /// They keep what a child has done with them: a book stays open, a carrot stays pulled, a cake eaten, toys lie about, a popped balloon
    /// is another one, dolls stay open, a pinwheel stands as it stopped, and the wind takes the boat's passenger from shore to shore.
    /// </summary>
    static readonly string[] lasting =
        ["book", "carrot", "mushroom-black", "garden-pot-2", "box-mouth", "balloons", "snow-child", "party-cake",
        "dolls", "pinwheel", "waiting-left", "waiting-right", "aboard"];

    readonly record struct Pose(Vector3 Place, Vector3 Scale, float Turn, bool IsVisible);

    /// <summary>Each under snow and without it, when other things are alive.</summary>
    public static IEnumerable<object[]> Rooms =>
        from room in AllScenes.Rooms().Paths
        from day in (string[])["2026-12-01", "2027-07-01"]
        select (object[])[room, day];

    public void Dispose() => Calendar.TravelTo(null);

    /// <summary>A child touches something and wanders off: the room goes off in the middle of whatever that does.</summary>
    [Theory]
    [MemberData(nameof(Rooms))]
    public void Whoever_comes_back_finds_everything_where_it_stood(string path, string day)
    {
        Calendar.TravelTo(DateTime.Parse(day));
        Preferences.DeleteAll(); // another test may have left it night
        using var stage = new Stage(AllScenes.List());
        World.Scenes.Load(path);
        stage.Wait(4);
        GameObject room = World.Scenes.Find("MainCanvas")!;
        GameObject[] pieces = [.. room.SelfAndDescendants().Where(IsDrawn)];
        Dictionary<GameObject, Pose> before = StandingStill();

        foreach (float seconds in (float[])[0.3f, 1.2f, 2.6f])
            foreach (TouchEvents piece in room.GetAllInChildren<TouchEvents>(includeInactive: true))
            {
                if (!piece.IsActiveAndEnabled) continue;
                piece.OnTap.Invoke();
                stage.Wait(seconds);
                LeaveAndComeBack();
            }
        stage.Wait(10);
        LeaveAndComeBack();
        stage.Wait(4);

        Dictionary<GameObject, Pose> after = StandingStill();
        string[] moved = [.. before.Where(piece => after.TryGetValue(piece.Key, out Pose now) && !IsAlike(piece.Value, now))
            .Select(piece => $"{piece.Key}: {piece.Value} is now {after[piece.Key]}")];
        Assert.True(moved.Length == 0, string.Join('\n', moved));

        void LeaveAndComeBack()
        {
            room.IsActive = false;
            stage.Frame(2);
            room.IsActive = true;
        }

        // What lives by itself is never twice in the same place.
        Dictionary<GameObject, Pose> StandingStill()
        {
            Dictionary<GameObject, Pose> poses = pieces.ToDictionary(piece => piece, PoseOf);
            for (int i = 0; i < 24; i++)
            {
                stage.Frame(15);
                foreach ((GameObject piece, Pose pose) in poses)
                    if (!IsAlike(pose, PoseOf(piece))) poses.Remove(piece);
            }
            return poses;
        }
    }

    static bool IsDrawn(GameObject o) => o.Get<SpriteRenderer>() is not null && o.GetInParents<RollingToy>() is null
        && !lasting.Any(thing => TouchHelpers.hasParent(o, thing));

    static Pose PoseOf(GameObject o) =>
        new(o.LocalPosition, o.LocalScale, o.LocalAngle,
            o.IsActiveInHierarchy && o.Get<SpriteRenderer>() is { Enabled: true, Color.A: > 0 });

    /// <summary>What nobody sees may be anywhere, and a book that was thrown is read upside down.</summary>
    static bool IsAlike(Pose a, Pose b) => a.IsVisible == b.IsVisible && (!a.IsVisible
        || Vector3.Distance(a.Place, b.Place) < 0.05f && Vector3.Distance(a.Scale, b.Scale) < 0.05f
        && MathF.Abs(MathF.IEEERemainder(a.Turn - b.Turn, 180)) < 2);
}
