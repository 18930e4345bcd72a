using Pao.Rooms.Kitchen;

namespace Pao.Play;

/// <summary>Every scene of the app. The first one opens at the start.</summary>
public static class AllScenes
{
    public static SceneList List() => new SceneList()
        .Add<KitchenScene>();
}
