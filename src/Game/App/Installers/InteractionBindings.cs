/*
 * Registers four settings objects from ConfigData under their interfaces, then the services for
 * loot boxes, conversations and interactable objects. The settings are read from configData during
 * the call, so they must exist by then.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Guidance.Conversations;
using Skyline.World.Interaction;
using Skyline.World.Interaction.Indicators;
using Skyline.World.LootBoxes;

namespace Skyline.App.Installers;

/// <summary>Binds conversations, interactable objects and loot boxes.</summary>
public static class InteractionBindings
{
    public static void BindInteractions(this Bindings bindings, ConfigData configData)
    {
        bindings.BindInstance(configData.InteractableObjectSettings).As<IInteractableObjectsConfiguration>();
        bindings.BindInstance(configData.Conversations).As<IConversationDatabaseConfiguration>();
        bindings.BindInstance(configData.UnitNames).As<IUnitNamesConfiguration>();
        bindings.BindInstance(configData.ConversationTyping).As<IConversationTypingConfiguration>();
        bindings.Bind<LootBoxService>().AsInterfacesAndSelf();
        bindings.Bind<ConversationService>().AsInterfacesAndSelf();
        bindings.Bind<ConversationInfoProvider>().AsInterfacesAndSelf();
        bindings.Bind<InteractableObjectsService>().AsInterfacesAndSelf();
        // Follows InteractableObjectsService, so in the initialization and tick order the
        // indicators come after the service for the objects.
        bindings.Bind<InteractableObjectIndicatorsService>().AsInterfacesAndSelf();
    }
}
