namespace Skyline.Missions.Phases.Actions;

/// <summary>The base of phase actions; the factory pairs a config class with its action through <typeparamref name="T"/>.</summary>
public abstract class AbstractPhaseAction<T>(T config) : IPhaseAction where T : IPhaseActionConfig
{
    protected T Config { get; } = config;

    public abstract void Invoke();
}
