/*
 * Supplies the app's keys for a state's Parameters, where lookup goes by object, so callers must
 * share these fields; a second key of the same name finds nothing.
 */
namespace Mox.Kaprio.App;

/// <summary>Parameters that the app adds to its states.</summary>
public sealed class StateParameter : ParameterBase
{
    public static readonly StateParameter LEVEL_NUMBER = new("levelNumber", typeof(int));
    public static readonly StateParameter LEVEL_NAME = new("levelName", typeof(string));
    public static readonly StateParameter LEVEL_SCENE_NAME = new("levelSceneName", typeof(string));
    public static readonly StateParameter CATEGORY_NAME = new("categoryName", typeof(string));
    public static readonly StateParameter LEVEL = new("level", typeof(object));
    public static readonly StateParameter ParameterSubcategoryName = new("subcategoryName", typeof(string));

    public StateParameter(string? value, Type validationType) : base(value, validationType)
    {
        if (value is null) throw new ArgumentNullException(nameof(value), "Parameter may not be null.");
        if (value == "") throw new Exception("Parameter may not be empty.");
        // Converting Parameters to a string dictionary goes by name and throws on duplicates, so
        // an app key such as #MOX#storeState, which would collide with STORE_STATE, is refused
        // here.
        if (value.StartsWith(FrameworkParameter.Prefix, StringComparison.Ordinal))
            throw new ArgumentException("State parameter may not have prefix #mox# this is conserved for framework parameters.");
    }
}
