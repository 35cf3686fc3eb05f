using System.Numerics;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Mrs Ombry calls the squad back to the story, wherever it has wandered.</summary>
internal sealed class PhoneCall : CutsceneDefinition
{
    public override GameObjectAssetId AssetId => CutsceneIds.Phone;

    internal override SpawnPointId? Place => null;

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(Vector3.Zero, heading: 0f);

        scene.Shot(2f, hero.Full(20f));
        scene.Sound(CutsceneSounds.PhoneRing);
        hero.Hold(scene.Props.Phone(), HumanBone.RightFingers, Vector3.Zero, at: 1.1f, seconds: 6f);
        hero.Play(ActingClips.Listen, at: 1.2f, fade: 0.4f);

        scene.Shot(3f, hero.CloseUp(-20f));
        scene.Say(Role.Ombry, "saved");

        scene.Shot(3f, hero.Medium(20f));
        scene.Say(Role.Ombry, "parcel");
        hero.Rest(at: 2.2f);
    }
}
