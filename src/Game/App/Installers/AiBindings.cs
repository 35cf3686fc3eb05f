/*
 * Registers the enemy AI's factories, storages, brain provider and feature flags through one
 * extension method on Bindings.
 */
using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Ai.Groups;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;

namespace Skyline.App.Installers;

/// <summary>Binds the enemy AI's brains, targets and feature flags.</summary>
public static class AiBindings
{
    public static void BindEnemyAi(this Bindings bindings)
    {
        bindings.Bind<IEnemyFeatures, EnemyFeatures>();
        // Runs with a container, not while binding, so an IConfigProviderService must be
        // registered by the time IBotsConfig is asked for; BindConfigs registers one.
        bindings.BindGetter<IBotsConfig>(static container => container.Resolve<IConfigProviderService>().Get<BotsConfig>()).AsSelf();
        bindings.Bind<IBotGroupFactory, BotGroupFactory>().PerRequest();
        bindings.Bind<IBotsBrainFactory, BotsBrainFactory>().PerRequest();
        bindings.Bind<IBotsBrainConfigStorage, BotsBrainConfigStorage>();
        bindings.Bind<IBotTargetsStorage, BotTargetsStorage>();
        bindings.Bind<IBotsBrainProvider, BotsBrainProvider>();
    }
}
