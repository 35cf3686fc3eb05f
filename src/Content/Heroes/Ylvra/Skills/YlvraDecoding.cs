using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Content.Combat;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework.Passive.Defence;

namespace Skyline.Content.Heroes.Ylvra.Skills;

/// <summary>What Ylvra does while the player defends her: she reads a fan of floating cards, inside a violet glow.</summary>
public static class YlvraDecoding
{
    private static readonly GameObjectAssetId Panel = new("Ylvra.Cards");
    private static readonly Color Glow = Color.Hex(0xA27BFF);

    public static YlvraDecodingSkillModel Create() => new()
    {
        Key = "Ylvra",
        BreakPriority = HitPriority.Unstoppable,
        PlayBeginAnimation = true,
        BeginAnimation = YlvraClips.Decode[0],
        LoopAnimation = YlvraClips.Decode[1],
        DecodingPanelAssetId = Panel,
        ShieldPassiveSkill = new EnergyShieldEffectPassiveSkillModel
        {
            Key = "Decoding",
            AppearDuration = 0.5f,
            AppearIntensity = Curve.Smooth((0f, 0f), (0.6f, 1.4f), (1f, 1f)),
            Color = Glow,
            Material = ShieldEffects.Shine("Decoding", Glow),
        },
    };

    public static GameObjectAsset CreatePanel()
    {
        var (cards, paper) = ((MeshLods)BuildCards(), new Material("Cards"));
        var sparkle = BurstParticles.Stars(YlvraEffects.Gold, 0, 0.8f) with { Rate = 9f, Duration = 1f, IsLooping = true, Radius = 0.7f };
        return new GameObjectAsset(Panel, new Template<MeshRenderer>("Cards", () =>
        {
            var panel = new SceneObject("Cards").Add(new MeshRenderer(cards, paper) { OutlineWidth = 0.008f }).Object;
            new SceneObject("Sparkle", panel) { LocalPosition = new Vector3(0f, 1.4f, 0.9f) }.Add(new ParticleEffect(sparkle));
            return panel;
        }));
    }

    private static Mesh BuildCards()
    {
        var mesh = new MeshBuilder();
        for (var i = -3; i <= 3; i++)
        {
            mesh.Transform = Matrix4x4.CreateTranslation(0f, 0.75f, 0f) * Matrix4x4.CreateRotationZ(i * 0.36f)
                * Matrix4x4.CreateTranslation(0f, 0.85f, 0.95f - 0.02f * i * i);
            mesh.Color = Color.Hex(0xFFF6E6);
            mesh.Box(Vector3.Zero, new Vector3(0.2f, 0.3f, 0.01f));
            mesh.Color = i % 2 == 0 ? YlvraEffects.Coral : Glow;
            mesh.Sphere(Vector3.Zero, new Vector3(0.06f, 0.09f, 0.02f), 2, 4);
        }

        return mesh.Build("Cards");
    }
}
