namespace Pao.Goos.Tower;

/// <summary>Once the light is up, the beam sweeps the fog away. A hundred small ships have waited there, with towels.</summary>
sealed class Beacon : Component
{
    const float Sweep = 4, Between = 0.55f;

    public required GameObject beam, fog, dusk, dark, lit, door, snail;
    public required GameObject[] ships;
    public Vector2 snailsHome;
    public required Clip chime, horn;

    public void Shine() => StartRoutine(SweepFogAway());

    IEnumerator<Wait> SweepFogAway()
    {
        (dark.IsActive, lit.IsActive, beam.IsActive) = (false, true, true);
        Sound.Play(chime);
        snail.MoveTo(new Vector3(snailsHome, 0), Sweep, Ease.OutSine);
        beam.RotateBy(360, Sweep, Ease.InOutSine);
        foreach (GameObject gloom in (GameObject[])[fog, dusk]) gloom.FadeTo(0, Sweep, Ease.InOutSine);
        foreach (GameObject ship in ships)
        {
            yield return Wait.Seconds(Between);
            ship.IsActive = true;
            ship.ScaleFrom(0.2f, 0.7f, Ease.OutBack);
            Sound.Play(horn);
        }
        beam.FadeTo(0, 1);
        door.Send(Messages.Activate);
    }
}
