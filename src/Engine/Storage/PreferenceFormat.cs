using System.Text.Json;
using System.Text.Json.Serialization;

namespace Pao.Engine;

/// <summary>What the file with all small values holds.</summary>
sealed class PreferenceContent
{
    public Dictionary<string, int> Ints { get; set; } = [];
    public Dictionary<string, float> Floats { get; set; } = [];
    public Dictionary<string, string> Texts { get; set; } = [];
    public Dictionary<string, string> LargeTexts { get; set; } = [];
}

/// <summary>How it is written. Worked out by the compiler: finding it out at each start would delay the first picture.</summary>
[JsonSourceGenerationOptions(WriteIndented = true, NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals)]
[JsonSerializable(typeof(PreferenceContent))]
[JsonSerializable(typeof(Dictionary<string, JsonElement>), TypeInfoPropertyName = "Entries")]
sealed partial class PreferenceFormat : JsonSerializerContext;
