// The engine has things of the same names.
global using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
global using SolverShape = nkast.Aether.Physics2D.Collision.Shapes.Shape;
global using SolverWorld = nkast.Aether.Physics2D.Dynamics.World;
