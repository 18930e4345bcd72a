using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Mox.Kaprio.JSON;

/// <summary>
/// Keeps of an object what a scene would set: its public fields, private ones marked <see cref="CopiedAttribute"/>, and a property
/// called "Name". Functions and living objects of a scene are left out.
/// </summary>
public sealed class EmulateScenaSerializationContractResolver : DefaultContractResolver
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Type[] functions =
    [
        typeof(Action<>), typeof(Action<,>), typeof(Action<,,>), typeof(Action<,,,>),
        typeof(Func<>), typeof(Func<,>), typeof(Func<,,>), typeof(Func<,,,>),
    ];

    static readonly JsonSerializerSettings settings = new()
    {
        ContractResolver = new EmulateScenaSerializationContractResolver(),
        ReferenceLoopHandling = ReferenceLoopHandling.Ignore,
        // A text that looks like a date is still a text.
        DateParseHandling = DateParseHandling.None,
        // A list is what was written, not that after what its class puts into a new one.
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        // What could be written must be readable too.
        MaxDepth = 1000,
    };

    public static JsonSerializerSettings GetSettings() => settings;

    public static bool IsFunctionCall(Type type) =>
        type == typeof(Delegate) || type == typeof(Action)
            || type.IsGenericType && functions.Any(function => IsTypeOfGenericType(function, type));

    public static bool IsTypeOfGenericType(Type genericType, Type instanceType) =>
        Lineage(instanceType).Any(type => type.IsConstructedGenericType && type.GetGenericTypeDefinition() == genericType);

    public static bool IsInstanceOfGenericType(Type genericType, object instance) => IsTypeOfGenericType(genericType, instance.GetType());

    /// <summary>Vectors and their like would otherwise become texts.</summary>
    protected override JsonContract CreateContract(Type objectType) =>
        IsGraphicsValue(Nullable.GetUnderlyingType(objectType) ?? objectType)
            ? CreateObjectContract(objectType)
            : base.CreateContract(objectType);

    protected override List<MemberInfo> GetSerializableMembers(Type objectType) => IsGraphicsValue(objectType)
        ? base.GetSerializableMembers(objectType)
        :
        [
            .. Lineage(objectType).SelectMany(type => type.GetFields(Own)).Where(IsKept),
            .. Lineage(objectType).Select(type => type.GetProperty("Name", Own)).OfType<PropertyInfo>().Take(1),
            .. objectType.IsValueType ? ValuesOfRecord(objectType) : [],
        ];

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        if (IsGraphicsValue(member.DeclaringType!))
        {
            JsonProperty part = base.CreateProperty(member, memberSerialization);
            part.PropertyName = char.ToLowerInvariant(member.Name[0]) + member.Name[1..];
            return part;
        }
        JsonProperty property = base.CreateProperty(member, MemberSerialization.Fields);
        if (member is PropertyInfo { CanWrite: false })
        {
            FieldInfo? behind = member.DeclaringType!.GetField($"<{member.Name}>k__BackingField", Own);
            property.Writable = behind is not null;
            if (behind is not null) property.ValueProvider = new ReflectionValueProvider(behind);
        }
        return property;
    }

    static bool IsKept(FieldInfo field) =>
        (field.IsPublic || field.IsDefined(typeof(CopiedAttribute)))
        && !field.IsDefined(typeof(CompilerGeneratedAttribute))
        && IsData(field.FieldType);

    /// <summary>Those named in its head: the compiler hides their fields.</summary>
    static IEnumerable<PropertyInfo> ValuesOfRecord(Type type) => type.GetConstructors().SelectMany(c => c.GetParameters())
        .Select(value => type.GetProperty(value.Name!, Own)).OfType<PropertyInfo>()
        .Where(value => value.Name != "Name" && IsData(value.PropertyType)).Distinct();

    static bool IsData(Type type) => !IsFunctionCall(type) && !type.IsAssignableTo(typeof(EngineObject));

    static bool IsGraphicsValue(Type type) => type.IsValueType && type.Namespace == typeof(Vector3).Namespace;

    static IEnumerable<Type> Lineage(Type? type)
    {
        for (; type is not null; type = type.BaseType) yield return type;
    }
}
