using Skyline.Utilities;

namespace Skyline.Guidance.Actions;

/// <summary>Registers the permanent actions with the queue before login.</summary>
public interface ITriggerableActionsInitializer : INeedInitialize;
