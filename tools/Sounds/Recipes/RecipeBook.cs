namespace Pao.Tools.Sounds;

/// <param name="Name">Also the file's name.</param>
record Recipe(string Name, SoundKind Kind, Func<float[]> Make);

/// <summary>The sounds of one folder.</summary>
record RecipeBook(string Folder, params Recipe[] Recipes)
{
    /// <summary>Every one that some class of this program holds.</summary>
    public static RecipeBook[] All { get; } =
    [
        .. typeof(RecipeBook).Assembly.GetTypes().SelectMany(type => type.GetFields())
            .Where(field => field.IsStatic && field.FieldType == typeof(RecipeBook)).Select(field => (RecipeBook)field.GetValue(null)!),
    ];
}
