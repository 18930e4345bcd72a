using Mox.Kaprio.Collections;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Mox.Kaprio.JSON;

/// <summary>A JSON object without a class of its own.</summary>
public sealed class NodeDictionary : KaprioDictionary<string, object?>
{
    static readonly JsonSerializer serializer = JsonSerializer.Create(EmulateScenaSerializationContractResolver.GetSettings());

    /// <summary>An entry as what it was before it was written: a vector, a number, another node.</summary>
    public T Get<T>(string key)
    {
        if (this[key] is JToken token) return token.ToObject<T>(serializer)!;
        this.TryGetValue(key, out T? value);
        return value!;
    }
}
