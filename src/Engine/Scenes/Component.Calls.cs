namespace Pao.Engine;

/// <summary>How the engine reaches the callbacks, which behaviours override as protected.</summary>
public abstract partial class Component
{
    internal static class Calls
    {
        public static readonly Action<Component> Awake = c => c.Awake();
        public static readonly Action<Component> OnEnable = c => c.OnEnable();
        public static readonly Action<Component> Start = c => c.Start();
        public static readonly Action<Component> FixedUpdate = c => c.FixedUpdate();
        public static readonly Action<Component> Update = c => c.Update();
        public static readonly Action<Component> Animate = c => c.Animate();
        public static readonly Action<Component> Simulate = c => c.Simulate();
        public static readonly Action<Component> LateUpdate = c => c.LateUpdate();
        public static readonly Action<Component> OnAfterRender = c => c.OnAfterRender();
        public static readonly Action<Component> OnDisable = c => c.OnDisable();
        public static readonly Action<Component> OnDestroy = c => c.OnDestroy();
        public static readonly Action<Component> OnApplicationPause = c => c.OnApplicationPause(true);
        public static readonly Action<Component> OnApplicationResume = c => c.OnApplicationPause(false);
        public static readonly Action<Component> OnApplicationQuit = c => c.OnApplicationQuit();
    }
}
