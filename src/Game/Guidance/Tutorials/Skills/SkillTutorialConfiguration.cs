using Skyline.Guidance.Tutorials.Actions;
using Skyline.Guidance.Tutorials.Conditions;

namespace Skyline.Guidance.Tutorials.Skills;

/// <summary>The tutorials that teach skills during a mission.</summary>
public sealed class SkillTutorialConfiguration
{
    /// <summary>In order of priority.</summary>
    public required IReadOnlyList<TutorialSequence> TutorialSequences { get; init; }

    /// <summary>One lesson; if it fails, it starts again from its first step.</summary>
    public sealed class TutorialSequence
    {
        /// <summary>Recorded in the saved game on completion.</summary>
        public required string Name { get; init; }

        /// <summary>At least one; the first one's activation starts the sequence.</summary>
        public required IReadOnlyList<TutorialStep> Steps { get; init; }

        /// <summary>When there are some and all hold, the sequence completes on any step.</summary>
        public IReadOnlyList<ITutorialCondition> CompletionConditions { get; init; } = [];

        /// <summary>Run when the sequence fails.</summary>
        public IReadOnlyList<ITutorialAction> FailActions { get; init; } = [];

        /// <summary>Run when the sequence completes.</summary>
        public IReadOnlyList<ITutorialAction> CompleteActions { get; init; } = [];
    }

    /// <summary>One stage of a lesson.</summary>
    public sealed class TutorialStep
    {
        /// <summary>For the log.</summary>
        public required string Name { get; init; }

        /// <summary>All must hold to enter the step and to stay in it.</summary>
        public IReadOnlyList<ITutorialCondition> ActivationConditions { get; init; } = [];

        /// <summary>When all hold, the step is complete.</summary>
        public IReadOnlyList<ITutorialCondition> CompletionConditions { get; init; } = [];

        /// <summary>Run when the step starts.</summary>
        public IReadOnlyList<ITutorialAction> ActivateActions { get; init; } = [];

        /// <summary>Run when the step completes.</summary>
        public IReadOnlyList<ITutorialAction> CompleteActions { get; init; } = [];
    }
}
