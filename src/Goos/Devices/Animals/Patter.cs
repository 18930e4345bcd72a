/*
 * The sound follows the position alone, so whatever moves the runner needs to know nothing of it.
 */
namespace Pao.Goos;

/// <summary>Many small feet, heard for as long as they run.</summary>
[Requires(typeof(AudioSource))]
public sealed class PatterScript : Component
{
    Vector3 before;

    /// <summary>
    /// Otherwise the first comparison would be with the zero point, and a resting runner would
    /// patter.
    /// </summary>
    protected override void Start() => before = Position;

    protected override void LateUpdate()
    {
        var feet = Need<AudioSource>();
        bool isRunning = Position != before;
        before = Position;
        // Play and Stop are called only on a change, so a running loop isn't started afresh in
        // each frame.
        if (isRunning == feet.IsPlaying) return;
        if (isRunning) feet.Play();
        else feet.Stop();
    }
}

static class PatterBuilding
{
    extension(LevelBuilder level)
    {
        public void Patter(GameObject runner)
        {
            runner.Add(new AudioSource { Clip = level.Sound("patter"), Loop = true, PlayOnAwake = false });
            runner.Add<PatterScript>();
        }
    }
}
