namespace Pao.Racing;

/// <summary>Short-lived things such as dust and stars. Each is a template, switched off.</summary>
static class Effects
{
    /// <summary>Copies it to a place, unless there is none.</summary>
    /// <param name="atmosphere">What its sound echoes in.</param>
    public static void ShowEffect(this GameObject? template, Vector3 at, GameObject? under, Bus? atmosphere = null)
    {
        if (template == null) return;
        GameObject effect = template.Copy(under, at);
        if (effect.Get<AudioSource>() is { } sound) sound.Group = atmosphere;
        effect.IsActive = true;
    }
}

/// <summary>Goes by itself.</summary>
public sealed class SuicidalBehaviour : Component
{
    public float lifeTime = 2;

    protected override void Start() => GameObject.Destroy(lifeTime);
}

/// <summary>On ground that splashes or crunches in its own way.</summary>
public sealed class EffectOnCollisionOverrideEffect : Component
{
    public required GameObject collisionEffect;
}
