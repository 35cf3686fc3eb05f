using Skyline.Missions.Phases.Actions;
using Skyline.Missions.Phases.Composites;

namespace Skyline.Missions.Phases.Creation;

/// <summary>Finds the game's phase and phase action classes.</summary>
public static class PhasesUtility
{
    public static IEnumerable<Type> FindPhases() =>
        FindDerivedFrom(typeof(AbstractPhase<>), typeof(FunctionPhase<>), typeof(CompositePhase<>), typeof(StagedPhase<>));

    public static IEnumerable<Type> FindPhaseActions() => FindDerivedFrom(typeof(AbstractPhaseAction<>));

    private static IEnumerable<Type> FindDerivedFrom(params Type[] directBases) => typeof(PhasesUtility).Assembly.GetTypes().Where(type =>
        type is { IsAbstract: false, BaseType.IsGenericType: true } && directBases.Contains(type.BaseType.GetGenericTypeDefinition()));
}
