namespace Pao.Goos.Meadow;

/// <summary>A tap on the embers, and a spark flies over to the campfire.</summary>
public sealed class SparkToss : Component
{
    public required GameObject spark, goal;

    public void Toss()
    {
        GameObject one = spark.Copy(spark.Parent, Position);
        one.Need<Fireballscript>().pos = goal.Position - Position;
        one.IsActive = true;
        one.Find("Igniter")!.Need<NonIgniter>().EnableIgniter();
        GameObject.PunchScale(0.2f, 0.5f);
    }
}

/// <summary>Pours over the campfire. There candles go out, too.</summary>
public sealed class WateringCan : Component
{
    const float Tilt = 24, Seconds = 1.2f, Beat = 0.1f;

    public required TurnOffFire hose;

    /// <summary>There only while it pours.</summary>
    public required GameObject rain;

    public required ParticleSystem drops;
    public required Clip splash;

    public IEnumerator<Wait> Activate()
    {
        Sound.Play(splash);
        rain.IsActive = true;
        GameObject.Children[0].RotateTo(Tilt, 0.3f, Ease.OutBack);
        for (float time = 0; time < Seconds; time += Beat)
        {
            drops.Emit(3);
            yield return Wait.Seconds(Beat);
        }
        hose.TurnOffBonfire();
        rain.IsActive = false;
        GameObject.Children[0].RotateTo(0, 0.5f, Ease.InOutSine);
    }

    public void Deactivate()
    {
    }
}
