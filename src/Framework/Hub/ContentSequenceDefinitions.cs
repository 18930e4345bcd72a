using Mox.Kaprio.Seasons;

namespace Mox.Kaprio.Zuzerovavev;

/// <summary>The hub's strip: its sequences from left to right.</summary>
public sealed class ContentSequenceManagerConfigDefinition : Asset
{
    public SequenceDefinition[] _sequences = [];

    public SequenceDefinition[] Sequences => _sequences;
}

/// <summary>One place in the strip. The first scene whose conditions hold stands there.</summary>
public sealed class SequenceDefinition(params ConditionedSceneDefinition[] conditionedScenes)
{
    public ConditionedSceneDefinition[] ConditionedScenes => conditionedScenes;
}
