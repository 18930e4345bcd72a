/*
 * One endless routine, begun in Start, waits a breath and then throws a burst of copied sparks. It
 * aims anew for every spark, so a moving target is followed. Deactivate only clears the target: a
 * running burst ends before its next spark, and the routine idles until there is a target again.
 */
namespace Pao.Goos;

/// <summary>Sneezes bursts of sparks at one thing, wherever it is, and draws breath between.</summary>
public sealed class FlameThrowerScript : Component
{
    /// <summary>It seldom stops.</summary>
    const float Softly = 0.6f;

    public required GameObject originalProjectile, calm, sneezing;
    public GameObject? target;

    /// <summary>How far from its middle the sparks begin.</summary>
    public float nose = 1.9f;

    public required Clip sneeze;

    Vector3 size;

    public bool Firing { get; private set; }

    /// <summary>It has caught sight of something better.</summary>
    public void Deactivate()
    {
        target = null;
        GameObject.PunchScale(0.25f, 0.8f);
    }

    protected override void Start()
    {
        // Throw mirrors from this saved size; mirroring the current scale would flip it back at
        // every second spark to the left.
        size = LocalScale;
        StartRoutine(Sneeze());
    }

    IEnumerator<Wait> Sneeze()
    {
        while (true)
        {
            yield return Wait.Seconds(breath);
            if (target == null) continue;
            Show(true);
            Sound.Play(sneeze, Softly);
            // Six sparks 0.2 s apart take 1.2 s; with the breath of 0.9 s a round lasts about 2.1
            // s.
            for (int i = 0; i < burstLength && target != null; i++)
            {
                Throw((target.Position - Position).ToVector2());
                yield return Wait.Seconds(burstInterval);
            }
            Show(false);
        }
    }

    void Throw(Vector2 way)
    {
        // Normalizing a zero vector would give NaN.
        if (way == Vector2.Zero) return;
        way.Normalize();
        LocalScale = size * new Vector3(way.X < 0 ? -1 : 1, 1, 1);
        Vector2 start = Position.ToVector2() + way * nose;
        GameObject spark = originalProjectile.Copy(originalProjectile.Parent, new Vector3(start, 0));
        spark.IsActive = true;
        spark.Send(Messages.SetTarget, target);
        spark.Need<ProjectileScript>().Fire(start + way);
    }

    void Show(bool isFiring) => (Firing, sneezing.IsActive, calm.IsActive) = (isFiring, isFiring, !isFiring);

    // No scene sets these.
    public float burstInterval = 0.2f, breath = 0.9f;
    public int burstLength = 6;
}
