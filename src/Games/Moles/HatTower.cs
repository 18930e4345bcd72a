/*
 * Piles hats on its own object. Add sets a random one straight on top, while Take lets a touched
 * one fly over first and adds the same picture when it lands. Each new hat lays out the whole pile
 * again, and Clear empties it.
 */
namespace Pao.Games.Moles;

/// <summary>Somebody has to wear them all.</summary>
public sealed class HatTower : Component
{
    /// <summary>Each is set so far above the last one, as long as the tower fits under the roof.</summary>
    const float Step = 0.42f, Highest = 5.2f;

    const float Lean = 0.16f;

    const float FlightTime = 0.6f, Arc = 2;

    public required Sprite[] hats;

    readonly List<GameObject> tower = [];

    public void Add() => Add(Chance.Pick(hats));

    /// <summary>It was touched, and flies here.</summary>
    public void Take(GameObject hat)
    {
        Sprite picture = hat.Need<SpriteRenderer>().Sprite!;
        var flying = new GameObject("flying hat", GameObject) { Position = hat.Position };
        flying.Add(new SpriteRenderer { Sprite = picture, SortingOrder = HatShop.InFront });
        hat.Destroy();
        // Lies 60 percent of the way, raised by the arc and the pile: with 5 hats, by 2 + 2.1 =
        // 4.1.
        Vector3 top = Vector3.Lerp(flying.Position, Position, 0.6f) + new Vector3(0, Arc + tower.Count * Step, 0);
        flying.RotateBy(360, FlightTime, Ease.Linear);
        flying.MoveAlong([top, Position], FlightTime, Ease.InSine).Then(() =>
        {
            flying.Destroy();
            Add(picture);
        });
    }

    void Add(Sprite picture)
    {
        var hat = new GameObject("hat", GameObject);
        hat.Add(new SpriteRenderer { Sprite = picture, SortingOrder = MolesScene.InFront });
        tower.Add(hat);
        // Up to 12 hats keep the full step; the 13th squeezes all to 5.2 / 13 = 0.4. The new hat
        // is already in the list, so the count is at least 1.
        float step = Math.Min(Step, Highest / tower.Count);
        foreach ((int i, GameObject worn) in tower.Index())
        {
            // Shift and tilt depend only on the index, so worn hats don't jump sideways when
            // another comes.
            worn.LocalPosition = new Vector3(Lean * MathF.Sin(i * 0.9f), i * step, 0);
            worn.LocalAngle = 7 * MathF.Sin(i * 1.7f);
        }
        // Comes after the layout, because it drops from 1.5 above the place just set.
        hat.MoveFrom(Axis.Y, hat.LocalPosition.Y + 1.5f, 0.3f, Ease.InQuad, Space.Local);
    }

    public void Clear()
    {
        foreach (GameObject hat in tower) hat.Destroy();
        tower.Clear();
    }
}
