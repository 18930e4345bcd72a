/*
 * Holds the running routines and steps each when its wait is over. Start runs a routine to its
 * first wait; later Update resumes those that wait for frames, time, conditions or completions,
 * and Reach those that wait for a given moment. Stopping only marks a routine, so the list can be
 * walked meanwhile; Update drops the finished ones at its end.
 */
namespace Pao.Engine;

/// <summary>Steps all routines of the world.</summary>
sealed class RoutineRunner
{
    readonly List<Routine> routines = [];

    public Routine Start(Component owner, IEnumerator<Wait> steps, string? name)
    {
        var routine = new Routine(owner, steps, name);
        if (!owner.GameObject.IsActiveInHierarchy)
        {
            Log.Error($"A routine cannot start on {owner}: its object is inactive.", owner);
            routine.Stop();
            return routine;
        }
        // Listed before its first step, so that Stop finds it even from within that step.
        routines.Add(routine);
        routine.Step();
        return routine;
    }

    public void Update()
    {
        for (int i = 0; i < routines.Count; i++)
        {
            Routine routine = routines[i];
            // Routine.IsDue is true for these two moments; without the checks they would resume
            // here instead of in Reach.
            if (!routine.IsDone && !routine.WaitsFor(Wait.Kind.FixedStep) && !routine.WaitsFor(Wait.Kind.EndOfFrame) && IsDue(routine))
                routine.Step();
        }
        routines.RemoveAll(static routine => routine.IsDone);
    }

    /// <summary>Wakes those that wait for this moment of the frame.</summary>
    public void Reach(Wait.Kind moment)
    {
        int present = routines.Count;
        for (int i = 0; i < present; i++)
            if (!routines[i].IsDone && routines[i].WaitsFor(moment))
                routines[i].Step();
    }

    public void Stop(Component owner, Predicate<Routine> which)
    {
        foreach (Routine routine in routines)
            if (ReferenceEquals(routine.Owner, owner) && which(routine))
                routine.Stop();
    }

    public void StopAll(GameObject owner)
    {
        foreach (Routine routine in routines)
            if (ReferenceEquals(routine.Owner.GameObject, owner))
                routine.Stop();
    }

    /// <summary>
    /// A condition runs outside the try in Routine.Step, so one that throws is caught here and ends
    /// only its own routine.
    /// </summary>
    static bool IsDue(Routine routine)
    {
        try
        {
            return routine.IsDue();
        }
        catch (Exception e)
        {
            Log.Error(e, $"The condition of a routine of {routine.Owner}", routine.Owner);
            routine.Stop();
            return false;
        }
    }
}
