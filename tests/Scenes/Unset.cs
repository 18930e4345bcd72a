using Mono.Cecil;
using Mono.Cecil.Cil;

namespace Pao.Tests;

/// <summary>
/// The compiler names a forgotten field that is <c>required</c>. This finds those that may be missing, and that no code of the app ever
/// sets: most are a forgotten sound or picture.
/// </summary>
static class Unset
{
    static readonly string[] mayStayEmpty =
    [
        // Null is the one on the same object.
        "RandomizeAnimationOffset.animator", "SimpleStateMachineController.stateMachine", "TriggerAttachedAnimation.animator",
        "TriggerSingleAnimation.anim",
        // Single clips do instead of sets.
        "ParticleSound.birthSoundSA", "ParticleSound.deathSoundSA",
        // Nothing to show there.
        "JuiceBarController.decorNothing", "PiirtoMainLogic.animRig", "PiirtoMainLogic.rawImageOffLimitImage",
        "TimedEventReplaceVisibleObject.defaultObject", "TimedEventReplacePrefab.defaultPrefab",
        // The tree that changes with the seasons has a picture for each.
        "SeasonSprite.ColoringSprite",
        // Each room has a sun and a moon of its own.
        "ToggleSkyDayNight.sun", "ToggleSkyDayNight.moon",
        // The games show their points with acorns, lamps or another label, and end with the button of all games.
        "EndlessRunnerUI.scoreText", "EndlessRunnerUI.maxScoreText", "ScoreCounter.scoreTextUI",
        "Match3GameMode.playAgainButton",
        // The bell of the train rings instead.
        "SceneOpener.buttonSound",
    ];

    /// <summary>Only those of components that some code adds to an object.</summary>
    public static string[] Fields()
    {
        string[] files = Directory.GetFiles(AppContext.BaseDirectory, "Pao.*.dll");
        Instruction[] steps =
        [
            .. from file in files
               where !file.EndsWith("Pao.Tests.dll", StringComparison.Ordinal)
               from type in ModuleDefinition.ReadModule(file).GetTypes()
               from method in type.Methods
               where method.HasBody
               from step in method.Body.Instructions
               select step,
        ];
        HashSet<string> set = [.. steps.Where(Sets).Select(step => ((FieldReference)step.Operand).Resolve().FullName)];
        return
        [
            .. from component in steps.Select(AddedBy).OfType<TypeDefinition>().SelectMany(WithBases).DistinctBy(type => type.FullName)
               from field in component.Fields
               // The soft ones' devices have ways of working that no level uses.
               where !component.Namespace.StartsWith("Pao.Goos", StringComparison.Ordinal)
               where field is { IsPublic: true, IsStatic: false, FieldType.IsValueType: false } && !set.Contains(field.FullName)
               where !field.FieldType.Name.StartsWith("Action", StringComparison.Ordinal)
               let name = $"{component.Name}.{field.Name}"
               where !mayStayEmpty.Contains(name)
               select name,
        ];
    }

    /// <summary><c>= null!</c> and <c>= []</c> beside a field's name don't count.</summary>
    static bool Sets(Instruction step) => step.OpCode.Code is Code.Stfld or Code.Ldflda
        && step.Previous is not { OpCode.Code: Code.Ldnull, Previous.OpCode.Code: Code.Ldarg_0 }
            and not { Operand: MethodReference { Name: nameof(Array.Empty) } };

    /// <summary>The component in <c>piece.Add&lt;Bell&gt;()</c> and its like.</summary>
    static TypeDefinition? AddedBy(Instruction step) =>
        step.Operand is GenericInstanceMethod { GenericArguments: [var component, ..] } call && call.Name.Contains("Add")
            ? component.Resolve()
            : null;

    static IEnumerable<TypeDefinition> WithBases(TypeDefinition type)
    {
        for (TypeDefinition? one = type; one is not null; one = one.BaseType?.Resolve()) yield return one;
    }
}
