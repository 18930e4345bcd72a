using Pao.Goos;

namespace Pao.Tests;

/// <summary>Whoever looks at a level before anybody has touched it doesn't see what a touch leaves behind.</summary>
public class PokedThingsTests
{
    /// <summary>Seconds from one poke to the next, and until all have come to rest.</summary>
    const float Pause = 0.1f, Rest = 4;

    /// <summary>While the goos are on the same spots.</summary>
    const int Pokes = 2;

    public static TheoryData<string> Levels => [.. Level.Names];

    /// <summary>No goo ever stands in the very middle of a thing.</summary>
    static readonly Vector3 beside = new(0.1f, 0.1f, 0);

    [Theory]
    [MemberData(nameof(Levels))]
    public void What_was_only_poked_stands_there_as_if_nobody_had(string level) =>
        Standing.AssertSame(Play(level, poke: () => { }), Play(level, PokeAll));

    static Standing[] Play(string level, Action poke)
    {
        using Stage stage = LevelStage.Open(level);
        GameObject things = World.Scenes.Find("things")!;
        GameObject[] parts = [.. things.SelfAndDescendants()];
        Renderer[] pictures = [.. things.GetAllInChildren<Renderer>(includeInactive: true)];
        (string, int, float Z)[] depths = [.. pictures.Select(Depth)];
        VisitAll([.. things.Children.Where(IsSpot).Select(thing => thing.Position + beside)], () =>
        {
            for (int i = 0; i < Pokes; i++)
            {
                poke();
                stage.Wait(Pause);
            }
        });
        stage.Wait(Rest);
        Assert.Equal(depths, pictures.Select(Depth));
        Assert.DoesNotContain(depths, picture => picture.Z > 0); // behind the floor
        return [.. parts.Select(part => new Standing(part))];
    }

    /// <summary>The goos go there one after the other, so that what can move does.</summary>
    static void VisitAll(Vector3[] spots, Action stay)
    {
        GameObject[] goos = World.Scenes.Find<LevelPlay>()!.goos;
        Vector3[] homes = [.. goos.Select(goo => goo.Position)];
        for (int step = 0; step < spots.Length + goos.Length; step++)
        {
            for (int i = 0; i < goos.Length; i++)
                goos[i].Position = step - i >= 0 && step - i < spots.Length ? spots[step - i] : homes[i];
            stay();
        }
    }

    /// <summary>The level would end in the bath.</summary>
    static bool IsSpot(GameObject thing) => thing.Get<Collider2D>() is not null && thing.Get<GoalScript>() is null;

    static (string, int, float Z) Depth(Renderer picture) => (picture.Name, picture.SortingOrder, MathF.Round(picture.Position.Z, 2));

    static void PokeAll()
    {
        foreach (PokedScript thing in World.Scenes.FindAll<PokedScript>()) thing.Poke();
    }
}
