namespace Mox.Kaprio;

/// <summary>A value of an enumeration that a switch does not handle.</summary>
public sealed class NotImplementedForEnumException(Enum value) : NotImplementedException($"{value.GetType().FullName} value {value}");
