namespace Pao.Engine;

/// <summary>A thing in a scene: a name, a place, children, and the components that make it do something.</summary>
/// <remarks>
/// Made while a scene is built, it sleeps until the scene wakes. Made later, it and each component it gets wake at once.
/// </remarks>
public sealed partial class GameObject : EngineObject
{
    readonly List<Component> components = [];
    bool isActive = true;
    int layer;

    public GameObject(string name, GameObject? parent = null)
    {
        Name = name;
        IsAsleep = SceneAssembly.IsRunning;
        if (parent != null)
        {
            IsAsleep |= parent.IsAsleep;
            IsActiveInHierarchy = parent.IsActiveInHierarchy;
            this.parent = parent;
            parent.children.Add(this);
        }
        else
        {
            IsActiveInHierarchy = true;
            scene = SceneAssembly.Scene ?? World.Scenes.Active;
            scene.RootList.Add(this);
        }
        NoteHierarchyChange();
    }

    /// <summary>Makes an object with all it holds before any of it wakes.</summary>
    public static GameObject Assemble(Func<GameObject> make)
    {
        GameObject made;
        using (SceneAssembly.Begin(World.Scenes.Active)) made = make();
        Lifecycle.WakeTree(made);
        return made;
    }

    public override string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>0 to 31: what physics and cameras filter by.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            layer = value;
            Shifted?.Invoke();
        }
    }

    public IReadOnlyList<Component> Components => components;

    /// <summary>Part of something that is still being put together.</summary>
    internal bool IsAsleep { get; set; }

    /// <summary>Its own switch. It acts only while all its ancestors are on too: see <see cref="IsActiveInHierarchy"/>.</summary>
    public bool IsActive
    {
        get => isActive;
        set
        {
            if (isActive == value) return;
            isActive = value;
            Lifecycle.RefreshActive(this);
        }
    }

    public bool IsActiveInHierarchy { get; internal set; }

    public override string PathInScene => parent is null ? $"{scene?.Name}/{Name}" : $"{parent.PathInScene}/{Name}";

    /// <summary>Adds a component and lets <paramref name="setUp"/> set it up before it wakes.</summary>
    public T Add<T>(Action<T>? setUp = null) where T : Component, new() => Add(new T(), setUp);

    /// <summary>Adds a component whose fields are set: <c>piece.Add(new Bell { ring = scene.Sound("bell") })</c></summary>
    /// <param name="setUp">What has to be done with it before it wakes, once it has its object.</param>
    public T Add<T>(T component, Action<T>? setUp = null) where T : Component
    {
        AddRequired(component.GetType());
        Attach(component);
        component.SetUpObject();
        setUp?.Invoke(component);
        if (!IsAsleep) Lifecycle.Wake(component);
        return component;
    }

    /// <summary>The component of this type, added if it has none.</summary>
    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>Its first component of this type or interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (Component component in components)
            if (component is T found && !component.IsDestroyed)
                return found;
        return null;
    }

    /// <summary>Its first component of this type, without which nothing works.</summary>
    public T Need<T>() where T : class => Get<T>() ?? throw new InvalidOperationException($"{PathInScene} has no {typeof(T).Name}.");

    public T[] GetAll<T>() where T : class => [.. components.OfType<T>()];

    internal Component Add(Type type) => Add((Component)Activator.CreateInstance(type)!);

    internal void Attach(Component component)
    {
        component.GameObject = this;
        components.Add(component);
        NoteHierarchyChange();
        if (component is not RectTransform rectangle) return;
        Rect = rectangle;
        rectangle.LocalPlace = new Vector2(localPosition.X, localPosition.Y);
    }

    internal void Detach(Component component)
    {
        components.Remove(component);
        NoteHierarchyChange();
        if (ReferenceEquals(component, Rect)) Rect = null;
    }

    void AddRequired(Type type)
    {
        foreach (RequiresAttribute required in type.GetCustomAttributes(typeof(RequiresAttribute), inherit: true))
            if (!components.Any(required.Type.IsInstanceOfType))
                Add(required.Type);
    }
}

/// <summary>Adding the component also adds one of this type, unless the object has it.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class RequiresAttribute(Type type) : Attribute
{
    public Type Type => type;
}
