using Skyline.App.Startup;

namespace Skyline.Guidance.Actions;

/// <summary>Hands the queue, before the login, the actions that belong to their moments for as long as the game runs.</summary>
public interface ITriggerableActionsInitializer : INeedInitialize;
