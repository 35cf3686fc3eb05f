using Skyline.Engine.Core.Injection;
using Skyline.Missions.Phases.Actions;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Missions.Phases.Creation;

/// <summary>Pairs each config class with the phase class that names it as type argument; services come from the container.</summary>
public sealed class PhaseFactory(Container container) : IPhaseFactory, IInitialize
{
    private Dictionary<Type, Type> _phases = [];
    private Dictionary<Type, Type> _actions = [];

    public void Initialize()
    {
        _phases = PhasesUtility.FindPhases().ToDictionary(ConfigTypeOf);
        _actions = PhasesUtility.FindPhaseActions().ToDictionary(ConfigTypeOf);
    }

    public IPhase? Build(IPhaseConfig config)
    {
        if (!_phases.TryGetValue(config.GetType(), out var type))
        {
            DevLogs.LogError($"Phase for {config.GetType().Name} not found");
            return null;
        }

        var phase = (IPhase)container.Instantiate(type, config);
        if (config is IHasPhaseCompleteActionConfigs withActions)
        {
            ((IHasPhaseCompleteActions)phase).PhaseCompleteActions = [.. withActions.PhaseCompleteActionConfigs.Select(CreateAction)];
        }

        return phase;
    }

    private static Type ConfigTypeOf(Type type) => type.BaseType!.GetGenericArguments()[0];

    private IPhaseAction CreateAction(IPhaseActionConfig config) => (IPhaseAction)container.Instantiate(_actions[config.GetType()], config);
}
