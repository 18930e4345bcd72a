using Pao.Play;
using Pao.Shell.Content;

namespace Pao.Tests;

public sealed class EveryDragTests : IDisposable
{
    /// <summary>Screen points in a frame: further than any finger here goes, or anything glides, and less than from hand to hand.</summary>
    const float Jump = 90;

    public static TheoryData<string> Paths => [.. AllScenes.List().Paths.Where(path => !path.Contains("/Level"))];

    /// <summary>Whatever can be dragged, and one of those that differ only by a number.</summary>
    [Theory]
    [MemberData(nameof(Paths))]
    public void What_several_hold_is_neither_dropped_nor_jumps_and_is_free_when_all_have_left(string path)
    {
        Preferences.DeleteAll();
        AppAssets.Register(AllScenes.Rooms().Paths);
        using var stage = new Stage(AllScenes.List());
        var lostSounds = new LostSounds();
        AppStart.Open(path);
        stage.Wait(4);
        var faults = new List<string>();
        GameObject[] things = [.. World.Scenes.FindAll<Component>()
            .Where(component => component is IDragHandler).Select(component => component.GameObject).Distinct()
            .Where(thing => thing.Get<ITakesEachFinger>() is null)
            .DistinctBy(thing => thing.Name.TrimEnd([.. "-0123456789"]))];
        foreach (GameObject thing in things)
            if (thing != null && thing.IsActiveInHierarchy)
                faults.AddRange(Share(stage, thing).Select(fault => $"{thing}: {fault}"));
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        lostSounds.AssertNone();
    }

    public void Dispose() => Resources.Clear();

    static List<string> Share(Stage stage, GameObject thing)
    {
        Witness witness = thing.Add<Witness>();
        ScriptedFinger first = stage.Finger(), second = stage.Finger(1);
        if (Take(first))
        {
            witness.IsHeld("by the first");
            bool isShared = Take(second);
            if (isShared) second.Release();
            stage.Wait(0.4f);
            witness.IsHeld("when the second has come and left");
            isShared = Take(second);
            first.Release();
            stage.Wait(0.4f);
            if (isShared) witness.IsHeld("when the first has left");
            if (isShared) second.Release();
            witness.IsFree("of both");
        }
        if (Press(second))
        {
            stage.Wait(1.2f);
            if (Take(first)) first.Release();
            second.Release();
            witness.IsFree("of a hand that rested there");
        }
        stage.Wait(1);
        if (thing != null) witness.DestroyNow();
        return witness.Faults;

        bool Press(ScriptedFinger finger)
        {
            if (thing == null || !thing.IsActiveInHierarchy) return false;
            if (ScriptedFinger.FindPlace(thing, out _) is not { } place || !Screen.Bounds.Contains(place)) return false;
            finger.Press(place);
            stage.Wait(0.15f);
            return true;
        }

        // Towards the middle, level enough for a strip.
        bool Take(ScriptedFinger finger)
        {
            if (!Press(finger)) return false;
            finger.MoveTo(finger.Position + new Vector2(finger.Position.X < Screen.Width / 2 ? 160 : -160, -40), 0.3f);
            stage.Wait(0.1f);
            if (witness.HasBegun) return true;
            finger.Release();
            return false;
        }
    }

    /// <summary>Hears what the thing hears.</summary>
    sealed class Witness : Component, IBeginDrag, IDrag, IEndDrag
    {
        int begun, ended, frames;
        Vector2 place, finger;

        public List<string> Faults { get; } = [];


        public bool HasBegun => begun > 0;

        public void IsHeld(string when)
        {
            if (this != null && (begun, ended) != (1, 0)) Faults.Add($"{begun} begun and {ended} ended {when}");
        }

        public void IsFree(string by)
        {
            if (this != null && begun != ended) Faults.Add($"still held, though free {by}");
            begun = ended = 0;
        }

        public void OnBeginDrag(Gesture gesture) => (begun, frames, finger) = (begun + 1, 0, gesture.Position);

        public void OnDrag(Gesture gesture)
        {
            if (Vector2.Distance(finger, gesture.Position) > Jump) Faults.Add($"the finger jumped from {finger} to {gesture.Position}");
            finger = gesture.Position;
        }

        public void OnEndDrag(Gesture gesture) => ended++;

        /// <summary>At first it comes into the hand.</summary>
        protected override void LateUpdate()
        {
            Vector3 seen = (Position - (Camera.Main?.Position ?? default)) * Screen.UnitsPerWorldUnit;
            var now = new Vector2(seen.X, seen.Y);
            if (begun > ended && frames++ > 15 && Vector2.Distance(now, place) > Jump) Faults.Add($"jumped from {place} to {now}");
            place = now;
        }
    }
}
