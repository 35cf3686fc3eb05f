using Skyline.Guidance.Tutorials.Actions;
using Skyline.Guidance.Tutorials.Conditions;

namespace Skyline.Guidance.Tutorials;

/// <summary>The tutorials that lead through the screens.</summary>
public sealed class MetaTutorialConfiguration
{
    /// <summary>In order of priority.</summary>
    public required IReadOnlyList<TutorialSequence> TutorialSequences { get; init; }

    /// <summary>One lesson, which is taught once.</summary>
    public sealed class TutorialSequence
    {
        /// <summary>Recorded in the saved game on completion.</summary>
        public required string Name { get; init; }

        /// <summary>All must hold for the sequence to be current.</summary>
        public IReadOnlyList<ITutorialCondition> ActivationConditions { get; init; } = [];

        /// <summary>Run each time the sequence becomes current.</summary>
        public IReadOnlyList<ITutorialAction> ActivateActions { get; init; } = [];

        /// <summary>When all hold, the sequence is complete for good.</summary>
        public IReadOnlyList<ITutorialCondition> CompletionConditions { get; init; } = [];

        /// <summary>The last one that applies is shown.</summary>
        public IReadOnlyList<TutorialStep> Steps { get; init; } = [];
    }

    /// <summary>One thing to press.</summary>
    public sealed class TutorialStep
    {
        /// <summary>All must hold for the step to be shown.</summary>
        public IReadOnlyList<ITutorialCondition> ActivationConditions { get; init; } = [];

        /// <summary>Run each time the step becomes current.</summary>
        public IReadOnlyList<ITutorialAction> ActivateActions { get; init; } = [];

        /// <summary>The step is shown only while at least one of these fails.</summary>
        public IReadOnlyList<ITutorialCondition> CompletionConditions { get; init; } = [];

        /// <summary>What the arrow points at.</summary>
        public TutorialTargetObjectTag HighlightObject { get; init; }

        public TutorialArrowPosition ArrowPosition { get; init; }

        /// <summary>Picks one of many slots: a skill's id, a gadget's id or a reward's level.</summary>
        public string StringParameter { get; init; } = "";

        /// <summary>Dims and blocks everything but the target.</summary>
        public bool IsPointActive { get; init; }
    }
}
