namespace Pao.Goos;

/// <summary>Cracks at the sturdy goo's first bump and breaks at her second. Grumlo walks through it.</summary>
public class BreakableWallScript : Component
{
    public Clip? crackingSound, breakingSound;
    public ParticleSystem crumbs = null!;
    public GameObject stage1_Object = null!, stage2_Object = null!, stage3_Object = null!;
    public Collider2D solid = null!;
    public float pushbackForce = 900;

    /// <summary>For all but Grumlo.</summary>
    public bool isTooHard;

    /// <summary>Seconds in which she gathers strength for the last bump.</summary>
    public float breakWaitTime = 0.35f;

    int stage = 1;

    public bool IsBroken => stage == 3;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsBroken) return;
        if (other.GameObject.Name is "FifthGoo" or "Grumlo") Break();
        else if (isTooHard) stage1_Object.ShakeRotation(3, 0.4f);
        else if (other.GameObject.Name != "SturdyGoo") return;
        else if (stage == 1) Crack(other.GameObject);
        else StartRoutine(BreakUtil(other.GameObject));
    }

    protected virtual IEnumerator<Wait> BreakUtil(GameObject sturdy)
    {
        stage = 3;
        solid.IsTrigger = true;
        stage2_Object.ShakePosition(new Vector3(0.12f, 0.12f, 0), breakWaitTime);
        sturdy.Send(Messages.SturdyWallBreak, breakWaitTime);
        yield return Wait.Seconds(breakWaitTime);
        Break();
    }

    void Crack(GameObject sturdy)
    {
        stage = 2;
        sturdy.Send(Messages.PlaySound, "WallCracked");
        Vector2 away = sturdy.Position.ToVector2() - solid.Bounds.Center;
        sturdy.Send(Messages.NudgeRaw, Vector2.Normalize(away) * pushbackForce);
        Sound.Play(crackingSound);
        crumbs.Emit(6);
        (stage1_Object.IsActive, stage2_Object.IsActive) = (false, true);
        stage2_Object.PunchScale(0.15f, 0.5f);
    }

    void Break()
    {
        stage = 3;
        solid.IsTrigger = true;
        Sound.Play(breakingSound);
        ShakeParentScript.ShakeAll();
        crumbs.Emit(24);
        (stage1_Object.IsActive, stage2_Object.IsActive, stage3_Object.IsActive) = (false, false, true);
    }
}

public static class BreakableWallBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that it bars.</param>
        /// <param name="kind">Looks like this thing of the world; it has the parts "-whole", "-cracked" and "-crumbs".</param>
        /// <param name="isTooHard">For all but Grumlo.</param>
        /// <param name="leadsToBath">Otherwise the riddle needn't know it.</param>
        public BreakableWallScript Rock(string mark, string kind = "rock", bool isTooHard = false, bool leadsToBath = true)
        {
            string broken = IsBroken(mark);
            if (leadsToBath) level.Riddle.Open(mark, now => now.IsDone(broken));
            if (!isTooHard)
                foreach (string side in level.Plan.AddSides(mark)) level.Riddle.When(side, "SturdyGoo", (now, _) => now.Do(broken));

            GameObject rock = level.Thing(kind, mark, isUpright: true);
            Collider2D solid = level.Bar(rock);
            GameObject feeler = level.Scene.Add("feeler", rock);
            feeler.Layer = GooLayers.Touchable;
            feeler.Add<BoxCollider2D>(c => (c.Size, c.Offset, c.IsTrigger) = (new Vector2(level.Plan.Length(mark), 2), solid.Offset, true));
            var wall = feeler.Add<BreakableWallScript>(w =>
            {
                (w.solid, w.isTooHard) = (solid, isTooHard);
                (w.stage1_Object, w.stage2_Object) = (rock.FindAnywhere(kind + "-whole")!, rock.FindAnywhere(kind + "-cracked")!);
                w.stage3_Object = rock.FindAnywhere(kind + "-crumbs")!;
                (w.crackingSound, w.breakingSound) = (level.Sound("crack"), level.Sound("break"));
                w.crumbs = level.Crumbs(rock, "crumb");
            });
            level.Riddle.Sign(broken, () => wall.IsBroken);
            return wall;
        }
    }

    /// <summary>What the riddle calls it when a wall has come down.</summary>
    public static string IsBroken(string mark) => mark + " broken";
}
