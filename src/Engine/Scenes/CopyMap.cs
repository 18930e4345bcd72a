/*
 * Carries the field values of components over to their twins by reflection. GameObject.CopyTree
 * first registers each object and component with its copy through Add, and only then does
 * CopyComponents call CopyFields; a reference read before its pair is known would still lead to
 * the original. Copy picks a treatment by the value's runtime type and calls itself for what
 * arrays, collections and marked classes hold. The pairs belong to one map, while the reflection
 * results are cached for all maps.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Pao.Engine;

/// <summary>
/// Private state that belongs to what a scene sets, so copies take it over. On a class: its values are copied, not shared.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class CopiedAttribute : Attribute;

/// <summary>Copies the fields of components; what points into the copied tree points into the copy afterwards.</summary>
sealed class CopyMap
{
    const BindingFlags OwnFields =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, FieldInfo[]> copied = new();
    static readonly ConcurrentDictionary<Type, bool> plain = new();

    /// <summary>
    /// Destroyed objects stay distinct keys, because Equals and GetHashCode go by reference and
    /// InstanceId, not by the overloaded ==.
    /// </summary>
    readonly Dictionary<EngineObject, EngineObject> copies = [];

    public void Add(EngineObject original, EngineObject copy) => copies[original] = copy;

    /// <summary>
    /// What was never registered lies outside the copied tree, so original and copy share it.
    /// </summary>
    public T Of<T>(T original) where T : EngineObject => copies.TryGetValue(original, out EngineObject? copy) ? (T)copy : original;

    public void CopyFields(object from, object to)
    {
        // Both must be of the same type. Writing fields bypasses property setters, so copying
        // enabled doesn't trigger Lifecycle.Refresh.
        foreach (FieldInfo field in copied.GetOrAdd(from.GetType(), FindCopied))
            field.SetValue(to, Copy(field.GetValue(from)));
    }

    object? Copy(object? value)
    {
        switch (value)
        {
            case null or string:
                return value;
            case EngineObject o:
                return Of(o);
            case SceneEventBase bindings:
                return bindings.Copy(this);
            case Delegate code:
                // A delegate whose target holds state would act on the original's, so the copy
                // gets null; static methods and lambdas that capture nothing are kept.
                return code.Target is null || code.Target.GetType().GetFields(OwnFields).Length == 0 ? code : null;
        }
        Type type = value.GetType();
        if (plain.GetOrAdd(type, IsPlain)) return value;
        if (value is Array array) return CopyArray(array);
        if (value is IList or IDictionary && type.IsGenericType) return CopyCollection(value, type);
        // Unmarked classes stay shared; structs holding references go on and are rebuilt field by
        // field.
        if (!type.IsValueType && !type.IsDefined(typeof(CopiedAttribute))) return value;

        // No constructor runs, so the fields of each base class are filled too.
        object copy = RuntimeHelpers.GetUninitializedObject(type);
        for (Type? declaring = type; declaring is not null; declaring = declaring.BaseType)
            foreach (FieldInfo field in declaring.GetFields(OwnFields))
                field.SetValue(copy, Copy(field.GetValue(value)));
        return copy;
    }

    Array CopyArray(Array array)
    {
        var copy = (Array)array.Clone();
        if (array.Rank == 1 && !plain.GetOrAdd(array.GetType().GetElementType()!, IsPlain))
            for (int i = 0; i < copy.Length; i++)
                copy.SetValue(Copy(copy.GetValue(i)), i);
        return copy;
    }

    object CopyCollection(object value, Type type)
    {
        object copy = Activator.CreateInstance(type)!;
        if (copy is IDictionary dictionary)
            foreach (DictionaryEntry entry in (IDictionary)value)
                dictionary.Add(Copy(entry.Key)!, Copy(entry.Value));
        else
            foreach (object? item in (IList)value)
                ((IList)copy).Add(Copy(item));
        return copy;
    }

    /// <summary>True for values without references: they copy themselves.</summary>
    static bool IsPlain(Type type) => type.IsPrimitive || type.IsEnum
        || type.IsValueType && type.GetFields(OwnFields).All(field => field.FieldType == type || IsPlain(field.FieldType));

    /// <summary>Public fields, properties that anyone may set, and what is marked.</summary>
    static FieldInfo[] FindCopied(Type type)
    {
        var found = new List<FieldInfo>();
        // Stops before EngineObject, whose get-only InstanceId would otherwise pass the test and
        // be copied.
        for (Type? declaring = type; declaring is not null && declaring != typeof(EngineObject); declaring = declaring.BaseType)
            found.AddRange(declaring.GetFields(OwnFields).Where(IsSetByScenes));
        return [.. found];
    }

    static bool IsSetByScenes(FieldInfo field)
    {
        if (field.IsPublic || field.IsDefined(typeof(CopiedAttribute))) return true;
        if (!field.Name.StartsWith('<') || !field.Name.EndsWith(">k__BackingField")) return false;
        // "<Order>k__BackingField" gives "Order", publicly settable and so copied; GameObject has
        // an internal setter, so the twin keeps the one Attach gave it.
        PropertyInfo? property = field.DeclaringType!.GetProperty(field.Name[1..field.Name.IndexOf('>')], OwnFields);
        return property is { GetMethod.IsPublic: true } && (property.SetMethod is null or { IsPublic: true });
    }
}
