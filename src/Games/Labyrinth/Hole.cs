namespace Pao.Games.Labyrinth;

/// <summary>Pulls down what comes too near.</summary>
public sealed class Hole : Component
{
    public float _force = 1000;

    protected override void OnTriggerStay3D(Collider3D other)
    {
        if (other.GameObject.Tag == "Player") other.Body!.AddAcceleration(new Vector3(0, -_force, 0));
    }
}
