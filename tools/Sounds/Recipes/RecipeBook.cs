using System.Reflection;

namespace Pao.Tools.Sounds;

/// <param name="Name">Also the file's name.</param>
record Recipe(string Name, SoundKind Kind, Func<float[]> Make);

/// <summary>The sounds of one folder.</summary>
record RecipeBook(string Folder, params Recipe[] Recipes)
{
    /// <summary>Every book that stands in some class of this tool.</summary>
    public static RecipeBook[] All => [.. typeof(RecipeBook).Assembly.GetTypes()
        .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public))
        .Where(member => member.FieldType == typeof(RecipeBook)).Select(member => (RecipeBook)member.GetValue(null)!)];
}
