using System.Numerics;
using Skyline.Content.Heroes.Velkar.Skills;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Input;
using Skyline.Tests.Movement;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Skills.Traversal;

public sealed class ZipTests : MovementTest
{
    [Fact]
    public void A_tap_ends_on_the_anchor_also_after_a_zip_whose_button_was_held_to_the_end()
    {
        var skills = new VelkarSkills();
        var start = Vector3.UnitY * 200f;
        var hero = new SkillHero(start, skills.CreateDecoder(null!));
        var anchor = new SceneObject("Anchor")
        {
            Position = start + Vector3.UnitZ * 30f, Layer = Game.Physics.Layers[WorldLayers.WebInteraction],
        };
        anchor.Add(new SphereCollider { IsTrigger = true });
        anchor.Add<WebHandle>();
        Game.Scenes.Add(anchor);
        var zip = hero.Skills.Get(skills.Zip);
        foreach (var isHeld in new[] { true, false })
        {
            hero.Body.Transform!.Position = start;
            hero.LookAt(anchor.Position);
            hero.Anchors.SearchPointForZipping(hero.Body);
            Assert.True(zip.IsAvailable(SkillFamilies.WebZip, ButtonState.Press));
            zip.Use(ButtonState.Press);
            if (isHeld)
            {
                zip.TryContinue(ButtonState.Hold);
            }

            for (var frame = 0; frame < 300 && zip.IsUsed; frame++)
            {
                Frames(1);
            }

            Assert.Equal(!isHeld, hero.Unit.State.Attributes.Has(UnitAttributesUtility.OnPillar));
        }
    }
}
