namespace Pao.Engine;

/// <summary>Where an animation stands. Its time goes on growing beyond the end.</summary>
sealed class AnimationTime
{
    /// <summary>Sums of frame times must not cost a frame.</summary>
    const double Grace = 0.0005;

    double time, before;
    int starts;
    bool isFresh;

    public Animation? Animation { get; private set; }

    public float Length => Animation?.Length ?? 0;

    /// <summary>In lengths of the animation.</summary>
    public float Share => Length > 0 ? (float)(time / Length) : time > 0 ? 1 : 0;

    /// <summary>The time that its pose is taken from.</summary>
    public float PoseTime => Animation is { IsLooping: true, Length: > 0 } ? (float)(time % Length) : (float)Math.Min(time, Length);

    public void Start(Animation? animation, float share = 0)
    {
        Animation = animation;
        time = before = share * Length;
        isFresh = true;
        starts++;
    }

    public void Move(float seconds)
    {
        before = time;
        time += seconds;
    }

    /// <summary>Whether it has come to a share of its length; a looping animation comes there once a round.</summary>
    public bool HasReached(float share)
    {
        if (Animation is not { IsLooping: true, Length: > 0 }) return time >= share * Length - Grace;
        return Math.Floor((before + Grace) / Length - share) < Math.Floor((time + Grace) / Length - share);
    }

    /// <summary>Makes the calls that the last move has passed, until one of them starts another animation.</summary>
    public void CallEvents(GameObject target)
    {
        if (Animation is not { Events.Count: > 0 } animation) return;
        double from = isFresh ? before - Grace : before + Grace, to = time + Grace;
        isFresh = false;
        int present = starts;
        double rounds = animation is { IsLooping: true, Length: > 0 } ? Math.Floor(to / Length) : 0;
        for (double round = rounds == 0 ? 0 : Math.Max(0, Math.Floor(from / Length) - 1); round <= rounds; round++)
            for (int i = 0; i < animation.Events.Count; i++)
            {
                AnimationEvent call = animation.Events[i];
                double at = round * Length + call.Time;
                if (at <= from || at > to) continue;
                target.SendMessage(call.Method, call.Argument);
                if (starts != present) return;
            }
    }
}
