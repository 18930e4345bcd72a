/*
 * Shows a random hat and, when it is knocked off, sends a copy flying while the hat itself is only
 * switched off, ready for the next PutOn.
 */
namespace Pao.Games.Moles;

/// <summary>Sits on a mole, another one each time, and whirls away when it is knocked off.</summary>
[Requires(typeof(SpriteRenderer))]
public sealed class Hat : Component
{
    const float FlightTime = 1.1f;

    public required Sprite[] hats;
    public required Clip whirl;

    public void PutOn()
    {
        Need<SpriteRenderer>().Sprite = Chance.Pick(hats);
        GameObject.IsActive = true;
    }

    public void FlyOff()
    {
        GameObject flying = GameObject.Copy();
        flying.Position = Position;
        flying.Need<SpriteRenderer>().SortingOrder = MolesScene.InFront;
        // Mirrors path and spin together, one and a half turns either way.
        float side = Chance.OneIn(2) ? 1 : -1;
        Vector3 here = Position;
        flying.MoveAlong([here, here + new Vector3(1.4f * side, 2.6f, 0), here + new Vector3(3.2f * side, 1.4f, 0),
            here + new Vector3(4.6f * side, -2, 0)], FlightTime, Ease.Linear);
        flying.RotateBy(-540 * side, FlightTime, Ease.Linear);
        // Fades from 0.8 to 1.1 seconds, so the copy is invisible when it is destroyed.
        flying.FadeTo(0, 0.3f, Ease.Linear).Delay(FlightTime - 0.3f);
        flying.Destroy(FlightTime);
        Sound.Play(whirl, 0.4f);
        GameObject.IsActive = false;
    }
}
