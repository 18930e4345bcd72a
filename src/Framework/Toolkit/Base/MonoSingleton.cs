namespace Mox.Kaprio;

/// <summary>The one component of its type, found or made when first asked for, alive until the app ends.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>, new()
{
    static T? _instance;
    static bool applicationIsQuitting;

    public static T? Instance
    {
        get
        {
            string type = typeof(T).FullName!;
            if (applicationIsQuitting)
            {
                LogUtils.LogWarning(
                    $"[Singleton] Instance '{type}' already destroyed on application quit. Won't create again - returning null.");
                return null;
            }
            if (_instance != null) return _instance;

            List<T> found = World.Scenes.FindAll<T>(includeInactive: true);
            if (found.Count > 1)
                LogUtils.LogError("[Singleton] Something went really wrong  - there should never be more than 1 singleton! "
                    + "Reopening the scene might fix it.");
            return _instance = found.Count > 0 ? found[0] : Create(type);
        }
    }

    /// <summary>The singleton only dies with the app, so from here on there is none.</summary>
    protected override void OnDestroy() => applicationIsQuitting = true;

    static T Create(string type)
    {
        var keeper = new GameObject("(singleton) " + type);
        keeper.SurviveLoads();
        LogUtils.Log($"[Singleton] An instance of {type} is needed in the scene, so '{keeper}' was created with DontDestroyOnLoad.");
        return keeper.Add<T>();
    }
}
